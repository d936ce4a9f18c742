using Tarvenor.Core;

namespace Tarvenor.Model.Alliances;

/// The player wants to post a bookmark's name and tile in the alliance chat.
// STAND-IN(chat): a command must turn this into a chat line.
public sealed class ShareBookmarkSignal : Signal<string, IntVector2>;
