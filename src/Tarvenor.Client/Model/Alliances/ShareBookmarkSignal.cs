using Tarvenor.Core;

namespace Tarvenor.Model.Alliances;

/// The player wants to post a bookmark's name and tile in the alliance chat.
public sealed class ShareBookmarkSignal : Signal<string, IntVector2>;
