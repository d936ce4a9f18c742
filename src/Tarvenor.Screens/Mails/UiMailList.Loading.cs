using Tarvenor.Net;

namespace Tarvenor.Ui.Screens.Mails;

// Requests the messages in view.
public sealed partial class UiMailList
{
    const float MINIMUM_RETRIEVAL_WAIT_TIME = 0.25f, RETRIEVAL_BUFFER_FACTOR = 1.5f, SECONDS_BEFORE_REPETITION = 2;

    /// The rows in view.
    int m_offset, m_count;
    /// The answer to a request has not been shown yet.
    bool m_retrieveMailsPending;
    double m_nextMessageRetrievalTime;
    bool m_looksAgain;

    protected override void OnVisibleRangeChanged(int offset, int count)
    {
        if ((offset, count) == (m_offset, m_count)) return;
        (m_offset, m_count) = (offset, count);
        RetrieveMails(ignoreWaitTime: false);
    }

    /// Returns true if a request was sent. Scrolling sends no more than four in a second.
    bool RetrieveMails(bool ignoreWaitTime)
    {
        if (m_count <= 0 || MailType == UiMailType.Invalid || Provider.GetCount() <= 0) return false;
        if (!ignoreWaitTime && Time.Now < m_nextMessageRetrievalTime)
        {
            // The last position of a quick scroll must not stay without its messages.
            if (!m_looksAgain) DelayedCall(MINIMUM_RETRIEVAL_WAIT_TIME, LookAgain);
            m_looksAgain = true;
            return false;
        }
        m_nextMessageRetrievalTime = Time.Now + MINIMUM_RETRIEVAL_WAIT_TIME;
        if (!Provider.CheckNeededUpdateRange(m_offset, m_count, out int start, out _)) return false;
        m_retrieveMailsPending = true;
        RequestList(start, (int)(m_count * RETRIEVAL_BUFFER_FACTOR));
        return true;
    }

    void RequestList(int start, int count)
    {
        var (service, send) = MailType switch
        {
            UiMailType.Mail => (MailService.ServiceName, () => MailService.List(start, count)),
            UiMailType.SystemMail => (SystemMessageService.ServiceName, () => SystemMessageService.List(start, count)),
            _ => (ReportService.ServiceName, (Action)(() => ReportService.List(start, count))),
        };
        AnswerWatch.Run<object>(service, send, _ => { }, OnFailed);
    }

    /// Without its messages a row would stay a placeholder until the next scroll.
    void OnFailed(AnswerFailure failure)
    {
        m_retrieveMailsPending = false;
        if (!IsActiveAndEnabled || failure.Kind == AnswerFailureKind.LoggedOut) return;
        NotifyDirty();
        DelayedCall(SECONDS_BEFORE_REPETITION, () => RetrieveMails(ignoreWaitTime: true));
    }

    void LookAgain()
    {
        m_looksAgain = false;
        RetrieveMails(ignoreWaitTime: false);
    }
}
