/*
 * Picks a text by data type, either from the message set with SetMessageId or from a counter that
 * needs no message. Both setters first choose the events to listen to with UpdateMask and then
 * request an update. UpdateContent draws through Show, whose result says whether the text is
 * final; if so, listening ends until a setter or OnWake chooses the events again.
 */
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Mails;
using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Actions;

namespace Tarvenor.Ui.Widgets.Values;

/// <summary>Shows one part of a mail, system mail or report, or one of the counters on buttons and tabs.
/// It stops listening to changes as soon as the shown part is loaded and can change no more.</summary>
public sealed partial class UiMailValue : UiTextValue
{
    const long NONE = -1;

    long m_messageId = NONE;
    UiMailType m_messageType;

    [Authored] public DataType m_dataType = DataType.Invalid;
    /// <summary>The date is followed by the time of day.</summary>
    [Authored] public bool m_dateWithTime;

    public long Id => m_messageId;

    /// <summary>
    /// Looked up on each access, so it follows m_messageType without being refreshed.
    /// </summary>
    IMailDataProvider Box => Data.GetMailBox(m_messageType);
    /// <summary>
    /// Null when the current box holds no reports, which the target methods use to tell reports
    /// from mails.
    /// </summary>
    IReportDataProvider? Reports => Box as IReportDataProvider;

    /// <summary>Shows the new message in the same frame.</summary>
    public void SetMessageId(long id, UiMailType type)
    {
        // Both are compared, because the type selects the box in which the id is looked up.
        if (id == m_messageId && type == m_messageType) return;
        (m_messageId, m_messageType) = (id, type);
        // An earlier final text may have switched listening off, so it is switched on again here.
        // It must happen before the update: afterwards it would undo the None that a final text
        // sets.
        UpdateMask();
        NotifyDirty(delayedUpdate: false);
    }

    public void Set(DataType dataType)
    {
        if (dataType == m_dataType) return;
        m_dataType = dataType;
        UpdateMask();
        NotifyDirty();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // A text that is not final keeps its events, so the next change draws it again.
        if (Show()) UpdateEventType(UiLogicEventType.None);
    }

    protected override void OnWake()
    {
        base.OnWake();
        UpdateMask();
    }

    /// <summary>
    /// The arms for fixed types and totals come first, then the counters, which name their own
    /// events. What remains belongs to a message and listens to that message's box, or to nothing
    /// while no message is set.
    /// </summary>
    void UpdateMask() => UpdateEventType(m_dataType switch
    {
        DataType.Invalid or DataType.AffairsCityNotifications => UiLogicEventType.None,
        DataType.TotalMailCount => UiLogicEventType.MailData,
        DataType.TotalReportCount => UiLogicEventType.ReportData,
        DataType.TotalCount => UiLogicEventType.MailData | UiLogicEventType.ReportData,
        _ when s_counters.TryGetValue(m_dataType, out var counter) => ActionCounter.Of(counter).Changes,
        _ => m_messageId == NONE ? UiLogicEventType.None : MailBoxes.ChangesOf(m_messageType),
    });

    /// <summary>Returns true if the text is final.</summary>
    bool Show()
    {
        // Counters are handled before the switch, as they read neither the id nor the box.
        if (s_counters.TryGetValue(m_dataType, out var counter)) return ShowCount(ActionCounter.Of(counter).Count(Data));
        switch (m_dataType)
        {
            case DataType.Sender: return ShowSender();
            // Formatted against the server time at this moment and then final, so it is not
            // redrawn as time passes.
            case DataType.Date: return Show(UiTextTools.FormatDate(Box.GetTimestamp(m_messageId), Now, m_dateWithTime), isFinal: true);
            case DataType.Time: return Show(UiTextTools.FormatTime(Box.GetTimestamp(m_messageId), Now), isFinal: true);
            case DataType.Subject: return ShowSubject();
            // While only the header is loaded the body can still change, so listening goes on.
            case DataType.Message: return Show(Clean(Box.GetBody(m_messageId)), isFinal: !Box.IsHeaderOnly(m_messageId));
            case DataType.MailButtonText: return Show(Box.GetButtonText(m_messageId), isFinal: true);
            case DataType.Target: return ShowTarget();
            case DataType.TargetLevel: return ShowTargetLevel();
            case DataType.TotalMailCount: return ShowCount(Data.MailDataProvider.GetCount());
            case DataType.TotalReportCount: return ShowCount(Data.ReportDataProvider.GetCount());
            case DataType.TotalCount: return ShowCount(Data.MailDataProvider.GetCount() + Data.ReportDataProvider.GetCount());
            case DataType.AffairsCityNotifications: return ShowCount(1);
            default: return false;
        }
    }

    /// <summary>
    /// Server time, so that the texts do not depend on the clock of the device.
    /// </summary>
    static long Now => Data.ServerTimeDataProvider.CurrentTime;

    bool Show(string text, bool isFinal)
    {
        SetText(text);
        return isFinal;
    }

    /// <summary>
    /// Never final, not even at 0, because the count can change at any time.
    /// </summary>
    bool ShowCount(int count) => Show($"{count}", isFinal: false);

    /// <summary>
    /// Only for plain mails does the title stay open until more than the header is loaded; for the
    /// other types it is final at once.
    /// </summary>
    bool ShowSender() => Show(Box.GetTitle(m_messageId), isFinal: m_messageType != UiMailType.Mail || !Box.IsHeaderOnly(m_messageId));

    /// <summary>Before the header has arrived there is nothing to show.</summary>
    bool ShowSubject()
    {
        // Either condition is enough. The result decides both whether the subject is shown and
        // whether listening may end: an unknown subject gives an empty text that the next event
        // replaces.
        bool isKnown = Box.NeedsLocalization(m_messageId) || Box.GetType(m_messageId) != UiMailType.Invalid;
        return Show(isKnown ? Clean(Box.GetSubject(m_messageId)) : "", isKnown);
    }

    bool ShowTarget()
    {
        // The level is shown at once, but becomes final only when the report has been retrieved.
        if (m_messageType == UiMailType.FarmingReport && Reports is { } farming)
            return Show(UiTextTools.FormatFarmingGroundWithLevel(farming.GetFarmingGroundLevel(m_messageId)), farming.HasBeenRetrieved(m_messageId));
        // A mail has no target of its own here, so it shows its sender instead.
        if (Reports is not { } reports) return ShowSender();
        return Show(UiTextTools.FormatPlayerName(reports.GetTarget(m_messageId), withAllianceTag: false), isFinal: true);
    }

    bool ShowTargetLevel()
    {
        // Anything but a farming report gets an empty text. It is not final, so the widget goes on
        // listening.
        if (m_messageType != UiMailType.FarmingReport || Reports is not { } reports) return Show("", isFinal: false);
        return Show($"{reports.GetFarmingGroundLevel(m_messageId)}", reports.HasBeenRetrieved(m_messageId));
    }

    /// <summary>Markup counts only in texts that the game has made.</summary>
    string Clean(string text) => m_messageType == UiMailType.Mail && !Box.NeedsLocalization(m_messageId) ? ForeignText.Clean(text) : text;
}
