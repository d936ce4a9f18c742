using Tarvenor.Core;
using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.Bookmarks;

/// <summary>The tile that a new bookmark is for. Without it, the screen takes the selected tile or the one in view.</summary>
public sealed record BookmarkPlace(IntVector2 Tile) : IDialogContext;
