/*
 * Draws the browser's support window as a modal dialog at the bottom of the page. It turns the
 * member, the tags and the workflow into one flat list of names and values, and builds the
 * elements from that. Nothing is kept between calls: each one makes a new dialog, which is removed
 * once it is closed.
 */
import type { ChatMember } from './types';

const STYLE = `
  dialog.support { box-sizing: border-box; width: min(412px, 100vw); max-width: none; height: 80vh; margin: auto auto 0;
    padding: 0; border: 0; border-radius: 20px 20px 0 0; color: #1b1c22; background: #fff;
    font: 14px/20px system-ui, sans-serif; }
  dialog.support::backdrop { background: #0009; }
  dialog.support header { display: flex; align-items: center; justify-content: space-between; padding: 12px 12px 12px 20px;
    color: #fff; background: linear-gradient(120deg, #5e56f0, #8c7bff); }
  dialog.support h2 { margin: 0; font-size: 18px; line-height: 24px; }
  dialog.support button { width: 44px; height: 44px; border: 0; border-radius: 22px; color: inherit; background: none;
    font-size: 18px; cursor: pointer; }
  dialog.support button:focus-visible { outline: 2px solid #fff; }
  dialog.support section { padding: 20px; }
  dialog.support blockquote { margin: 0 40px 20px 0; padding: 12px 16px; border-radius: 4px 16px 16px; background: #f0effd; }
  dialog.support h3 { margin: 0 0 8px; font-size: 13px; color: #6b6c7b; }
  dialog.support dl { display: grid; grid-template-columns: auto 1fr; gap: 6px 16px; margin: 0; }
  dialog.support dt { color: #6b6c7b; }
  dialog.support dd { margin: 0; overflow-wrap: anywhere; }
`;

/**
 * Values come in as text nodes, so a profile text with markup in it is shown as written.
 */
function element(tag: string, ...children: (Node | string)[]) {
  const made = document.createElement(tag);
  made.append(...children);
  return made;
}

interface SupportWindow extends ChatMember {
  tags: string[];
  workflowId?: string;
}

/** Nobody sits at the other end; it shows what support would know of the user. */
export function openSupportWindow({ memberId, profile, tags, workflowId }: SupportWindow): void {
  if (typeof document === 'undefined') return;
  const dialog = document.createElement('dialog');
  dialog.className = 'support';
  dialog.ariaLabel = 'Support';
  const close = element('button', '✕');
  close.ariaLabel = 'Close support';
  close.onclick = () => dialog.remove();
  // Escape closes a dialog but leaves its element in the page, so it is removed here.
  dialog.onclose = () => dialog.remove();

  // Later names win: a profile entry called `memberId`, say, would replace the real one in the
  // list.
  const facts = { memberId, ...profile, tags: tags.join(', '), workflow: workflowId ?? '' };
  // Only empty texts are dropped; a number 0 stays. Member 'me' with the profile { level: 0 }, the
  // tag 'vip' and no workflow gives three rows: memberId, level and tags.
  const rows = Object.entries(facts)
    .filter(([, value]) => value !== '')
    .flatMap(([name, value]) => [element('dt', name), element('dd', String(value))]);
  dialog.append(
    element('style', STYLE),
    element('header', element('h2', 'Support'), close),
    element(
      'section',
      element('blockquote', 'Hello! This is a made-up service, so nobody can answer you here.'),
      element('h3', 'What support would know of you'),
      element('dl', ...rows),
    ),
  );
  document.body.append(dialog);
  dialog.showModal();
}
