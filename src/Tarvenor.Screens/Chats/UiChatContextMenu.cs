using Tarvenor.Model.Chats;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Chats;

/// <summary>The context menu of a chat message. It covers the screen, so that a click outside the menu closes it.</summary>
public sealed class UiChatContextMenu : UiView, IPointerClick
{
    [Authored] public SceneObject m_contextMenu;
    [Authored] public UiButton m_profile, m_copy, m_report;

    UiChatEntry? m_currentEntry;
    ITvChatMessage? m_chatMessage;

    [Inject] public OpenPlayerProfileAction OpenPlayerProfileAction { get; set; }
    [Inject] public CopyMessageAction CopyMessageAction { get; set; }
    [Inject] public ReportMessageAction ReportMessageAction { get; set; }

    /// <summary>Raised when the player has left the menu, with or without one of its actions.</summary>
    public event Action? Left;

    public void Open(UiChatEntry entry)
    {
        (m_currentEntry, m_chatMessage) = (entry, entry.Row!.Message);
        SceneObject.SetActive(true);        // its members are injected when it wakes
        foreach (var (button, action) in Items) button.SceneObject.SetActive(action.IsEnabled(m_chatMessage));
        entry.SetSelected(true);
        GameSounds.Play(GameSound.Open);
        Layouts.CompleteNow();
        Place();
    }

    /// <summary>Returns true if the menu is open for the message that this row shows now. Rows are reused while it is open.</summary>
    internal bool Follows(UiChatEntry entry)
    {
        if (m_chatMessage == null || entry.Row!.Message != m_chatMessage) return false;
        m_currentEntry = entry;
        return true;
    }

    /// <summary>Closes the menu if it is open for a line of the alliance's channel and the player has left the alliance.</summary>
    internal void CloseForOutsider()
    {
        if (m_chatMessage == null || Data.PlayerDataProvider.InAlliance()) return;
        if (Data.ChatDataProvider.GetChannelByName(m_chatMessage.ChannelName)?.Type == ChatChannelType.Alliance) Close();
    }

    /// <summary>Returns false if the menu was closed already.</summary>
    public bool Close()
    {
        bool wasOpen = m_chatMessage != null;
        var entry = m_currentEntry;
        (m_currentEntry, m_chatMessage) = (null, null);
        if (entry.Exists()) entry!.SetSelected(false);
        SceneObject.SetActive(false);
        return wasOpen;
    }

    /// <summary>Closes the menu because the player wants it. Returns false if it was closed already.</summary>
    public bool Leave()
    {
        if (!Close()) return false;
        Left?.Invoke();
        return true;
    }

    public void OnPointerClick(PointerEvent e) => Leave();

    protected override void OnWake()
    {
        base.OnWake();
        foreach (var (button, action) in Items) button.SetClickCallback(_ =>
        {
            var message = m_chatMessage!;
            Leave();
            action.Execute(message);
            return true;
        });
    }

    (UiButton, IContextMenuAction)[] Items => [(m_profile, OpenPlayerProfileAction), (m_copy, CopyMessageAction), (m_report, ReportMessageAction)];

    /// <summary>Positions the menu at the height of the message, between the top and the bottom bar.</summary>
    void Place()
    {
        var own = SceneObject.Rect!;
        var menu = m_contextMenu.Rect!;
        var line = m_currentEntry!.Bubble;
        float middle = own.ToLocal(line.ToWorld(new(line.Rect.Center, 0))).Y, half = menu.Size.Y / 2;
        float lowest = own.Rect.Y + Theme.BottomBar + Theme.Gap + half, highest = own.Rect.Max.Y - Theme.FrameTopY - half;
        menu.AnchoredPosition = menu.AnchoredPosition with { Y = Math.Clamp(middle, lowest, highest) - own.Rect.Center.Y };
    }
}
