/*
 * Moves to a neighbouring message, at once if its id is known and otherwise after requesting
 * headers. Request remembers the awaited index and turns on the loading indicator; ShowAwaited
 * opens the message when its id is there, and ForgetAwaited gives up. Only one index is awaited at
 * a time.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Model.Mails;
using Tarvenor.Model.Reports;
using Tarvenor.Model.SystemMails;
using Tarvenor.Net;
using Tarvenor.Ui.Hud.Swipes;

namespace Tarvenor.Ui.Screens.Mails;

// Leads to the next and the previous message, whose headers may have to be requested first.
public sealed partial class UiReportDialog
{
    const int REQUEST_BUFFER = 5;

    /// The index of the message that is shown when its header has arrived.
    int m_waitingForMessageIndex = (int)NONE;

    [Inject] public AnswerWatch AnswerWatch { get; set; }
    [Inject] public IMessageService MailService { get; set; }
    [Inject] public ISystemMessageService SystemMessageService { get; set; }
    [Inject] public IReportService ReportService { get; set; }
    [Inject] public ShowLoadingIndicatorSignal LoadingIndicatorSignal { get; set; }

    /// Returns false if this is the last message.
    public bool ShowNextMail()
    {
        // NONE means either that the next header is missing or that there is no next message; the
        // index tells which. At index 9 of 10 the method returns false, at index 4 it requests
        // from 5 on and shows 5.
        if (Show(Provider.GetNextId(m_messageId))) return true;
        int index = Provider.GetIndex(m_messageId);
        if (index < 0 || index >= Provider.GetCount() - 1) return false;
        Request(index + 1, index + 1);
        return true;
    }

    /// Returns false if this is the first message.
    public bool ShowPrevMail()
    {
        int index = Provider.GetIndex(m_messageId);
        if (index <= 0) return false;
        // The request reaches back so that the message before this one is its last. From index 7
        // it starts at 2 and shows 6; from index 3 it starts at 0 and shows 2.
        if (!Show(Provider.GetPrevId(m_messageId))) Request(Math.Max(0, index - REQUEST_BUFFER), index - 1);
        return true;
    }

    public void Request(int startIndex, int indexToDisplay)
    {
        // Further swipes during a request are dropped, though the callers still return true.
        if (m_waitingForMessageIndex != NONE) return;
        m_waitingForMessageIndex = indexToDisplay;
        LoadingIndicatorSignal.Dispatch(true, IndicatorHandleType.WaitingForResponse);
        var (service, send) = m_messageType switch
        {
            UiMailType.Mail => (MailService.ServiceName, () => MailService.List(startIndex, REQUEST_BUFFER)),
            UiMailType.SystemMail => (SystemMessageService.ServiceName, () => SystemMessageService.List(startIndex, REQUEST_BUFFER)),
            _ => (ReportService.ServiceName, (Action)(() => ReportService.List(startIndex, REQUEST_BUFFER))),
        };
        // The answer itself is not used here: ShowAwaited reads the id from the provider.
        AnswerWatch.Run<object>(service, send, _ => { }, _ => ForgetAwaited());
    }

    bool Show(long id)
    {
        if (id == NONE) return false;
        SetMessageId(id, Provider.GetType(id));
        return true;
    }

    void ShowAwaited()
    {
        LoadingIndicatorSignal.Dispatch(false, IndicatorHandleType.WaitingForResponse);
        // Without an id the index stays awaited, for a later try.
        if (Provider.GetId(m_waitingForMessageIndex) is not (not NONE and var id)) return;
        m_waitingForMessageIndex = (int)NONE;
        Show(id);
    }

    void ForgetAwaited()
    {
        if (m_waitingForMessageIndex == NONE) return;
        m_waitingForMessageIndex = (int)NONE;
        LoadingIndicatorSignal.Dispatch(false, IndicatorHandleType.WaitingForResponse);
    }

    void OnSwipe(SwipeDirection direction)
    {
        if (MessageBox?.Box.IsOpen == true) return;
        if (direction == SwipeDirection.Left) ShowNextMail();
        else ShowPrevMail();
    }
}
