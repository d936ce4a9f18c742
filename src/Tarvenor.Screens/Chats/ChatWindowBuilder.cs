/*
 * Builds the chat strip of the HUD in code and hands its parts to a UiChatWindow, which fills and
 * drives them from then on. The swipe area, the two channel buttons, the hint and the text lines
 * have to exist first, because the callback of the last Add assigns them to the view.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Hud.Swipes;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Chats;

/// <summary>Adds the preview of the chat in the lower left corner, beside the bottom bar.</summary>
sealed class ChatWindowBuilder : IHudPiece
{
    const float WIDTH = 560, HEIGHT = 72;
    const int LINES = 2;

    public HudSlot Slot => HudSlot.OverScene;
    public int Order => 90;

    public void AddTo(SceneObject parent)
    {
        var strip = parent.Line(padding: new(Theme.Tight, Theme.Gap, 0, 0), name: "Chat strip");
        strip.Rect!.Hang(Vector2.Zero, Vector2.Zero, Vector2.Zero, new(Theme.Gap), new(WIDTH, HEIGHT));
        strip.Plate(Looks.Strip, stopsPointer: true);
        var swipe = strip.Add<SwipeController>();
        var global = strip.Tool(Sign.Chat).Add<UiButton>();
        var alliance = strip.Tool(Sign.Alliance).Add<UiButton>();
        var texts = strip.Column(0, name: "Lines").Flexible();
        var hint = texts.Text("", Theme.Quiet, name: "Hint");
        var lines = new Text[LINES];
        for (int i = 0; i < lines.Length; i++)
        {
            lines[i] = texts.Text("", Theme.Small, name: "Line");
            // UiChatWindow.Format wraps names in colour tags, which need rich text to take effect.
            lines[i].RichText = true;
        }
        strip.Add<UiChatWindow>(view =>
        {
            view.m_showWhenDialogOpen = false;
            view.m_softSwipeArea = swipe;
            (view.m_globalChat, view.m_allianceChat) = (global, alliance);
            // The array's length decides how many messages the preview shows; its last element
            // gets the newest.
            view.m_lines = lines;
            view.m_chatUserHint = hint;
        });
    }
}
