/*
 * Posts a bookmark as name, x and y. Arrange has no case for this key, so the arguments reach the
 * text unchanged.
 */
using Tarvenor.Core;
using Tarvenor.Model.AutoChats;

namespace Tarvenor.Ui.Hud.AutoChats;

public sealed class AutoChatShareBookmarkCommand : AutoChatCommand
{
    [Inject] public string BookmarkName { get; set; }
    [Inject] public IntVector2 Position { get; set; }

    public override void Execute() => SendAutoMessage(AutoChatConstants.KEY_SHARE_BOOKMARK, BookmarkName, Plain(Position.x), Plain(Position.y));
}
