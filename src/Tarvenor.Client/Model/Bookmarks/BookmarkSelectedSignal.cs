using Tarvenor.Core;

namespace Tarvenor.Model.Bookmarks;

/// <summary>The tile of the bookmark that was selected in the list; the invalid vector when the selection ends.</summary>
public sealed class BookmarkSelectedSignal : Signal<IntVector2>;
