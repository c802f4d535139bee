import type { Context } from 'react';
import {
  ChatConversationDispatchContext,
  ChatConversationStateContext,
} from './state/ChatConversationStateContext';
import { ChatInstrumentationContext } from './state/ChatInstrumentationContext';
import { ChatFailureContext, ChatSdkContext } from './state/ChatSdkContext';
import { ChatServiceContext } from './state/ChatServiceContext';
import { ChatDispatchContext, ChatStateContext } from './state/ChatStateContext';

/**
 * For apps that draw sheets and dialogs outside of the screen that opens them, and copy its contexts there.
 */
export const chatContexts = [
  ChatConversationDispatchContext,
  ChatConversationStateContext,
  ChatDispatchContext,
  ChatFailureContext,
  ChatInstrumentationContext,
  ChatSdkContext,
  ChatServiceContext,
  ChatStateContext,
] as Context<unknown>[];
