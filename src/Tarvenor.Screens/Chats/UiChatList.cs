using Tarvenor.Frame.Application;
using Tarvenor.Model.Chats;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Chats;

/// <summary>The messages of the active channel. Only visible messages have a row object, and rows are reused while scrolling.</summary>
public sealed class UiChatList : UiListBase
{
    const float AT_END = 2;

    [Authored] public SceneObject m_emptyListHint;
    [Authored] public Text m_emptyListText;
    [Authored] public ScrollView m_scrollRect;
    [Authored] public LayoutElement m_height;

    readonly List<ChatRow> m_rows = [];
    readonly List<float> m_tops = [];
    readonly Dictionary<int, UiChatEntry> m_shown = [];
    readonly List<int> m_outOfView = [];
    string? m_channel;
    bool m_isStale;

    [Inject] public ApplicationModel ApplicationModel { get; set; }

    float ViewHeight => m_scrollRect.Viewport!.Size.Y;
    float Offset => m_scrollRect.Content!.AnchoredPosition.Y;
    float ContentHeight => m_rows.Count == 0 ? 0 : m_tops[^1] + m_rows[^1].Height;

    /// <summary>Without messages, the list says why there are none.</summary>
    public static bool HasMessages => FindChannel()?.History.Count > 0;

    public override int GetEntryCount() => m_rows.Count;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        RetrieveChatMessages(scrollToBottom: false);
    }

    /// <summary>Keeps the visible messages in place, or stays at the end of the list if the newest message was visible.</summary>
    public void RetrieveChatMessages(bool scrollToBottom)
    {
        var channel = FindChannel();
        bool toEnd = scrollToBottom || channel?.Name != m_channel || Offset + ViewHeight >= ContentHeight - AT_END;
        m_channel = channel?.Name;
        int first = FindFirstInView();
        var anchor = first < m_rows.Count ? m_rows[first].Message : null;
        float beside = anchor == null ? 0 : Offset - m_tops[first];

        Fill(channel?.History ?? []);
        m_emptyListHint.SetActive(m_rows.Count == 0);
        if (m_rows.Count == 0)
            m_emptyListText.Value = UiTextTools.Localize(ChatObstacles.FindForEmpty(ApplicationModel, Data) ?? "base.chat.empty_chat_hint");
        m_height.PreferredHeight = ContentHeight;
        Layouts.CompleteNow();
        int at = m_rows.FindIndex(row => row.Message == anchor);
        ScrollTo(toEnd ? float.MaxValue : at < 0 ? Offset : m_tops[at] + beside);
        m_isStale = true;
        ShowRows();
    }

    public override void BeginRefill() => RemoveAllEntries(setInactive: false);
    public override void EndRefill() { }

    public override void RemoveAllEntries(bool setInactive)
    {
        foreach (var entry in m_shown.Values) RemoveEntryObject(entry, insertAtBeginning: false, setInactive);
        m_shown.Clear();
        m_rows.Clear();
        m_tops.Clear();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        UpdateEventType(UiLogicEventType.ChatData);
        if (DialogManager?.GoingBack != true) m_channel = null;         // opens at the newest line
    }

    /// <summary>Runs late, so that the rows follow the scrolling of the same frame.</summary>
    protected override void OnLateFrame() => ShowRows();

    /// <summary>Without an alliance, the model keeps the world channel active. Its messages do not belong on the alliance's page.</summary>
    static ITvChatChannel? FindChannel() =>
        Data.ChatDataProvider is { ActiveChatChannel: { } channel } chat && channel.Type == chat.ActiveChatChannelType ? channel : null;

    void ShowRows()
    {
        int first = FindFirstInView(), end = first;
        while (end < m_rows.Count && m_tops[end] < Offset + ViewHeight) end++;
        foreach (int index in m_shown.Keys)
            if (m_isStale || index < first || index >= end) m_outOfView.Add(index);
        foreach (int index in m_outOfView)
        {
            m_shown.Remove(index, out var entry);
            RemoveEntryObject(entry!, insertAtBeginning: true, setInactive: false);
        }
        m_outOfView.Clear();
        m_isStale = false;
        for (int index = first; index < end; index++)
        {
            if (m_shown.ContainsKey(index)) continue;
            var entry = (UiChatEntry)AddEntryObject(-1);
            entry.Show(m_rows[index], m_tops[index]);
            m_shown[index] = entry;
        }
        foreach (var entry in m_inactiveEntryObjects) SetActive(entry, activate: false);
    }

    /// <summary>Messages that were in the list before keep their measured size, until they are yesterday's and get their date.</summary>
    void Fill(List<ITvChatMessage> history)
    {
        var known = m_rows.ToDictionary(row => row.Message);
        m_rows.Clear();
        m_tops.Clear();
        var template = (UiChatEntry)m_entry;
        long now = Data.ServerTimeDataProvider.CurrentTime;
        string today = UiTextTools.FormatDate(now, now, withTime: false);
        float top = 0;
        foreach (var message in history)
        {
            var row = known.GetValueOrDefault(message);
            string time = FormatTime(message.Timestamp, now, today);
            if (row?.Source != message.Text || row.Time != time)
                row = ChatRow.Of(message, time, template.m_sender, template.m_time, template.m_body.m_textField);
            m_rows.Add(row);
            m_tops.Add(top);
            top += row.Height + ChatRow.GAP;
        }
    }

    /// <summary>Includes the date only if it is not today's.</summary>
    static string FormatTime(long time, long now, string today)
    {
        string day = UiTextTools.FormatDate(time, now, withTime: false), clock = UiTextTools.FormatTime(time, now);
        return day == today ? clock : $"{day} {clock}";
    }

    int FindFirstInView()
    {
        int first = m_tops.BinarySearch(Offset);
        return Math.Max(0, first < 0 ? ~first - 1 : first);
    }

    void ScrollTo(float offset)
    {
        float scrollable = m_scrollRect.Content!.Size.Y - ViewHeight;
        m_scrollRect.VerticalPosition = scrollable <= 0 ? 1 : 1 - Math.Clamp(offset / scrollable, 0, 1);
    }
}
