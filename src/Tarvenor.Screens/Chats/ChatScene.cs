/*
 * Creates the chat panel with its tabs, message list, input line and the line that explains why
 * writing is impossible, and hands them to UiChatDialog. The context menu is built before the
 * list, because the row built by Row holds a reference to it. Row places its parts with the
 * constants of ChatRow, which computes the size of a bubble before it is displayed, so a change to
 * the layout here needs the same change there.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Links;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Alliances;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Chats;

/// <summary>Builds the chat panel beside the scene.</summary>
[SceneBuilder("Dialog.Chat")]
sealed class ChatScene : DialogScene
{
    const float TABS = 360, MENU = 288, BADGE = 26;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        var panel = screen.SidePanel(UiTextTools.Localize("base.title.Chat"));
        panel.Panel.Flexible(width: 0, height: 1);
        var tabs = panel.Head.Segments(0, UiTextTools.Localize("base.chat.global"), UiTextTools.Localize("base.alliances.alliance"));
        tabs.SceneObject.Sized(width: TABS);
        var menu = Menu(screen);
        var list = List(panel.Content, menu, out var join);
        screen.Add<UiChatDialog>(view =>
        {
            view.m_dialog = dialog;
            view.m_list = list;
            (view.m_global, view.m_alliance) = (tabs.Choices[0], tabs.Choices[1]);
            view.m_contextMenu = menu;
            view.m_joinAlliance = join;
            AddInput(panel.Content, view);
            AddObstacle(panel.Content, view);
        });
    }

    /// <summary>
    /// Runs inside the callback that adds the dialog view, so it can write its widgets straight
    /// into the view's fields.
    /// </summary>
    static void AddInput(SceneObject column, UiChatDialog view)
    {
        var line = column.Line(name: "Write").Sized(height: Theme.Button);
        view.m_inputLine = line;
        view.m_chatInput = line.Words(UiTextTools.Localize("base.chat.input_hint"));
        view.m_chatInput.SceneObject.Flexible();
        view.m_chatInput.CharacterLimit = UiChatDialog.MAX_MESSAGE_LENGTH;
        view.m_sendMessageButton = line.Tool(Sign.Next, ButtonKind.Green).Add<UiButton>();
    }

    static void AddObstacle(SceneObject column, UiChatDialog view)
    {
        // Two lines of text high, so a reason that wraps once still fits.
        var line = column.Line(name: "Closed").Sized(height: 2 * Theme.Quiet.Line);
        view.m_disabledLine = line;
        view.m_disabledInfo = line.Lines("", Theme.Quiet, align: Align.MiddleLeft, name: "Why");
        view.m_disabledInfo.SceneObject.Flexible();
    }

    /// <summary>The menu is to the left of the panel.</summary>
    static UiChatContextMenu Menu(SceneObject screen)
    {
        var room = screen.Box("Context menu");
        // Gives the room around the menu a surface that takes clicks.
        room.Add<EmptyGraphic>();
        var menu = room.Menu(
            (UiTextTools.Localize("base.chat.menu_profile"), Sign.Player),
            (UiTextTools.Localize("base.chat.menu_copy"), Sign.Scroll),
            (UiTextTools.Localize("base.chat.menu_report"), Sign.Warning));
        // Hung from the middle of the right edge and moved left by the panel's width and two gaps,
        // so the menu ends beside the panel.
        menu.Rect!.Hang(new(1, 0.5f), new(1, 0.5f), new(1, 0.5f), new(-Theme.SideWidth - 2 * Theme.Gap, 0), new(MENU, 0));
        // Horizontal fitting is off so that the width stays at MENU.
        menu.Add<SizeFitter>(f => f.Horizontal = SizeFit.Free);
        var buttons = new List<Button>();
        menu.GetAllInChildren(buttons, inactive: true);
        // The items are taken by position below, 0 for profile, 1 for copy and 2 for report, so
        // they must keep the order of the entries above.
        UiButton[] items = [.. buttons.Select(button => button.Add<UiButton>())];
        room.SetActive(false);
        return room.Add<UiChatContextMenu>(view =>
        {
            view.m_contextMenu = menu;
            (view.m_profile, view.m_copy, view.m_report) = (items[0], items[1], items[2]);
        });
    }

    static UiChatList List(SceneObject column, UiChatContextMenu menu, out UiButton join)
    {
        var rows = column.Scroll(0).Box("Lines");
        // Behind the list, its button would get no clicks.
        var empty = column.Empty("action/m_chatNewMessage", " ", UiTextTools.Localize("base.alliances.alliance")).Free();
        // Lies over the whole column instead of taking a place in it below the list.
        empty.Rect!.Stretch();
        join = empty.GetInChildren<Button>(inactive: true)!.Add<UiButton>();
        var height = rows.Add<LayoutElement>();
        var row = Row(rows, menu);
        return rows.Add<UiChatList>(list =>
        {
            list.m_entry = row;
            list.m_emptyListHint = empty;
            list.m_emptyListText = empty.GetInChildren<Text>(inactive: true)!;
            list.m_height = height;
            list.m_scrollRect = rows.GetInParents<ScrollView>(inactive: true)!;
        });
    }

    static UiChatEntry Row(SceneObject rows, UiChatContextMenu menu)
    {
        var row = rows.Box("Line");
        var face = row.Face(ChatRow.FACE, "avatar_1", Theme.Gold400);
        face.Add<EmptyGraphic>();       // takes clicks for the row
        var badge = face.SceneObject.Box("Rank");
        // Sits on the lower right corner of the face and sticks out by 4 units to the right and
        // below.
        badge.Rect!.Hang(new(1, 0), new(1, 0), new(1, 0), new(4, -4), new(BADGE));
        badge.Plate(Looks.Pill(Theme.Gold700));
        var rank = badge.RankImage();
        // Leaves 26 - 2 * 5 = 16 units for the picture of the rank.
        rank.SceneObject.Rect!.Stretch(5, 5, 5, 5);
        var vip = face.SceneObject.Text("", Theme.Label.In(Theme.Gold400), Align.MiddleCenter, "VIP");
        // The pivot is at the top, so the text hangs below the face and is as wide as it.
        vip.SceneObject.Rect!.Hang(Vector2.Zero, new(1, 0), new(0.5f, 1), Vector2.Zero, new(0, ChatRow.HEAD));
        // A text wider than the face is shown in full instead of being cut.
        vip.Overflow = TextOverflow.Show;
        var bubble = row.Box("Bubble");
        var plate = bubble.Plate(Looks.Bubble(false, false), stopsPointer: true);
        // Both tails are built, so the same row can serve the player's own messages and those of
        // others.
        var (left, right) = (Tail(bubble, own: false), Tail(bubble, own: true));
        var name = Head(bubble, Theme.Strong, Align.MiddleLeft, "Name");
        var time = Head(bubble, Theme.Label, Align.MiddleRight, "Time");
        var words = bubble.Box("Words").Add<Text>(t => Parts.Dress(t, "", Theme.Body, Align.UpperLeft));
        (words.PointerTarget, words.Overflow) = (true, TextOverflow.Show);
        // These insets are what ChatRow.Of adds around the measured text: Theme.Gap on each side,
        // BOTTOM = 12 below, and TOP + 24 + 4 above for the head. If they differ, the text no
        // longer fits its bubble.
        words.SceneObject.Rect!.Stretch(Theme.Gap, ChatRow.BOTTOM, Theme.Gap, ChatRow.TOP + ChatRow.HEAD + ChatRow.HEAD_GAP);
        // Ignores the pointer, so clicks on a link reach the text and not the line drawn with it.
        var line = words.SceneObject.Box("Underline").Add<UiUnderline>(u => (u.m_textField, u.Color, u.PointerTarget) = (words, Theme.Turquoise400, false));
        // Needs the underline, and the formatter after it needs this component, which fixes the
        // order of the three.
        var clicks = words.Add<UiClickableText>(c => (c.m_textField, c.m_underline) = (words, line));
        var body = words.Add<UiLinkTextFormatter>(f => (f.m_textField, f.m_clickableText) = (words, clicks));
        return row.Add<UiChatEntry>(entry =>
        {
            entry.m_face = face;
            (entry.m_rankBadge, entry.m_rank, entry.m_vipLevel) = (badge, rank, vip);
            entry.m_bubble = plate;
            (entry.m_leftTail, entry.m_rightTail) = (left, right);
            (entry.m_sender, entry.m_time) = (name, time);
            entry.m_body = body;
            entry.m_contextMenu = menu;
        });
    }

    static Text Head(SceneObject bubble, TextKind kind, Align align, string name)
    {
        var text = bubble.Text("", kind, align, name);
        // Name and time share this strip, aligned to opposite ends, with Theme.Gap free on each
        // side. ChatRow.Of counts both widths plus Theme.Pad when it chooses the bubble's width,
        // up to its maximum.
        text.SceneObject.Rect!.Hang(new(0, 1), Vector2.One, new(0.5f, 1), new(0, -ChatRow.TOP), new(-2 * Theme.Gap, ChatRow.HEAD));
        return text;
    }

    static Image Tail(SceneObject bubble, bool own)
    {
        var tail = bubble.Ornament(own ? "tail_right" : "tail_left", Looks.BubbleFace(own));
        var side = new Vector2(own ? 1 : 0, 1);
        // The pivot is on the side towards the bubble, so of the 16 units of width 6 overlap the
        // bubble and 10 stick out, starting 14 below its top. The player's own tail is on the
        // right, the other one mirrors it on the left.
        tail.SceneObject.Rect!.Hang(side, side, new(own ? 0 : 1, 1), new(own ? -6 : 6, -14), new(16, 20));
        return tail;
    }
}
