import type { Context } from 'react';
import {
  ChatConversationDispatchContext,
  ChatConversationStateContext,
} from './state/ChatConversationStateContext';
import { ChatInstrumentationContext } from './state/ChatInstrumentationContext';
import { ChatFailureContext, ChatSdkContext } from './state/ChatSdkContext';
import { ChatServiceContext } from './state/ChatServiceContext';
import { ChatDispatchContext, ChatStateContext } from './state/ChatStateContext';

/** For apps whose sheets and dialogs are drawn outside the screen that opens them, and take its contexts along. */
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
