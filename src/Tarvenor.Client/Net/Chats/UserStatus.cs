/*
 * Tells whether a user is connected; Unknown is the default value.
 */
namespace Tarvenor.Net.Chats;

public enum UserStatus { Unknown, Online, Offline }
