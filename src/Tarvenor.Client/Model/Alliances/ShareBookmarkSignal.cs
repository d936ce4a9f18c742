using Tarvenor.Core;

namespace Tarvenor.Model.Alliances;

/// <summary>The player wants to post a bookmark's name and tile in the alliance chat.</summary>
public sealed class ShareBookmarkSignal : Signal<string, IntVector2>;
