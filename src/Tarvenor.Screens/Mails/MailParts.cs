using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.Scrolling;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Mails;

/// <summary>Builds the controls that the mailbox and the opened message share.</summary>
static class MailParts
{
    const float PICTURE = 72, SMALL_PICTURE = 40, WHEN = 112, MARK = 40;
    /// <summary>The smallest width of an opened message, in which the tables of a battle report have room in all languages.</summary>
    const float MESSAGE = 680;
    /// <summary>The width that a swipe uncovers for the delete button.</summary>
    const float SWIPE = Theme.Tool + Theme.Gap;

    /// <summary>The mailbox as a column. In a narrow window, it gives way to the message beside it.</summary>
    public static UiMailList MailList(this SceneObject panel, UiDialog dialog)
    {
        var column = panel.Column(name: "Mailbox").Sized(width: Theme.Column);
        column.Get<LayoutElement>()!.MinWidth = 0;
        var head = column.Line(name: "Head").Sized(height: Theme.Tool);
        var selectAll = head.Column(0, name: "All").Flexible().Check(UiTextTools.Localize("base.label.select_all"));
        var many = head.Line(name: "Selected");
        var (read, delete) = (many.Tool(Sign.Eye), many.Tool(Sign.Close, ButtonKind.Red));
        var enter = head.Button(ButtonKind.DarkBlue, UiTextTools.Localize("base.mail.select"));
        var leave = head.Button(ButtonKind.DarkBlue, UiTextTools.Localize("base.ui.CANCEL"));

        var empty = column.Empty("action/m_mails", " ").Free();
        empty.Rect!.Stretch();
        var list = column.PooledList<UiMailList>(Row);
        var scroll = list.GetInParents<ScrollView>(inactive: true)!;
        list.m_dialog = dialog;
        list.m_emptyListHint = empty;
        list.m_emptyListText = empty.GetInChildren<Text>(inactive: true)!;
        list.m_scrollbarReset = scroll.Add<UiResetScrollbar>(r => (r.m_target, r.m_resetOnEnable) = (scroll, false));
        list.m_multiselectContainer = many;
        list.m_btSelectAll = selectAll;
        list.m_btMarkSelectedAsRead = read.Add<UiButton>();
        list.m_btDeleteSelected = delete.Add<UiButton>();
        list.m_btEnterMultiselectMode = enter.Add<UiButton>();
        list.m_btLeaveMultiselectMode = leave.Add<UiButton>();
        return list;
    }

    /// <summary>The card beside the mailbox, for the opened message.</summary>
    public static SceneObject MessageCard(this SceneObject panel)
    {
        var card = panel.Card().Sized(width: MESSAGE);
        card.Get<LayoutElement>()!.FlexibleWidth = 1;
        return card;
    }

    /// <summary>The pictures and texts of a message, for a line with a height of at least 72.</summary>
    public static (UiMailEntryAppearance Appearance, UiMailValue[] Values) Message(this SceneObject line)
    {
        var pictures = line.Box("Pictures").Sized(PICTURE, PICTURE);
        var large = pictures.Icon("mail/Default", PICTURE);
        large.Transform.Parent!.SceneObject.Rect!.Stretch();
        var face = pictures.Face(PICTURE, "avatar_1", Theme.Gold400);
        face.SceneObject.Rect!.Stretch();
        var (sender, subject) = line.Pair("", "");
        sender.Transform.Parent!.SceneObject.Flexible();
        var right = line.GameIcon(SMALL_PICTURE);
        var amount = line.Text("", Theme.Strong, name: "Amount");
        amount.Get<LayoutElement>()!.MinWidth = -1;         // a long subject is cut instead
        var (date, time) = line.Pair("", "", Theme.Label, Theme.Label, Align.MiddleRight);
        date.Transform.Parent!.SceneObject.Sized(width: WHEN);
        var appearance = line.Add<UiMailEntryAppearance>(a =>
        {
            a.m_largeIcon = large;
            a.m_playerIcon = face;
            a.m_rightIcon = right;
            a.m_subjectResourceAmount = amount;
            a.m_sender = sender;
            a.m_subject = subject;
        });
        return (appearance,
        [
            Value(sender, UiMailValue.DataType.Sender), Value(subject, UiMailValue.DataType.Subject),
            Value(date, UiMailValue.DataType.Date), Value(time, UiMailValue.DataType.Time),
        ]);
    }

    public static UiMailValue Value(Text text, UiMailValue.DataType type) => text.Add<UiMailValue>(value => value.m_dataType = type);

    static UiMailEntry Row(SceneObject rows)
    {
        var room = rows.Box("Mail").Sized(height: Theme.Row88);
        var delete = room.Tool(Sign.Close, ButtonKind.Red);
        delete.SceneObject.Rect!.Hang(new(1, 0.5f), new(1, 0.5f), new(1, 0.5f), Vector2.Zero, new(Theme.Tool));
        // Anchored on the left, so that a change of its pivot moves it. The button is inside, because dragging the button itself would count as a click.
        var slide = room.Box("Slide");
        slide.Rect!.Hang(Vector2.Zero, new(0, 1), new(0, 0.5f), Vector2.Zero, new(Theme.Column, 0));
        var row = slide.Row<Button>(name: "Front");
        var front = row.SceneObject;
        front.Rect!.Stretch();
        var open = front.Add<UiButton>();
        var mark = front.Check("");
        mark.SceneObject.Sized(width: MARK);
        var loaded = front.Line(name: "Loaded").Flexible();
        var (appearance, values) = loaded.Message();
        var loading = front.Column(0, name: "Loading").Flexible();
        loading.Loading();
        var deleteButton = delete.Add<UiButton>();
        var entry = room.Add<UiMailEntry>(e =>
        {
            e.m_row = row;
            e.m_btOpen = open;
            e.m_btDelete = deleteButton;
            e.m_btMarkForDelete = mark;
            e.m_containerLoaded = loaded;
            e.m_containerLoading = loading;
            e.m_elementVisibleWhenSwiped = delete.SceneObject;
            e.m_appearance = appearance;
            e.m_mailValues = values;
        });
        entry.m_swipe = slide.Add<UiMailEntrySwipe>(swipe =>
        {
            swipe.m_entry = entry;
            swipe.m_pivotMax = SWIPE / Theme.Column;
            swipe.m_movementPixelSize = -SWIPE;
        });
        return entry;
    }
}
