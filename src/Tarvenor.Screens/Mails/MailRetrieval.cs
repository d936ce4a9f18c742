using Tarvenor.Net;

namespace Tarvenor.Ui.Screens.Mails;

/// <summary>Requests the messages that a mailbox has in view.</summary>
sealed class MailRetrieval(UiMailList list)
{
    const float MINIMUM_RETRIEVAL_WAIT_TIME = 0.25f, RETRIEVAL_BUFFER_FACTOR = 1.5f, SECONDS_BEFORE_REPETITION = 2;

    /// <summary>The rows in view.</summary>
    int m_offset, m_count;
    double m_nextMessageRetrievalTime;
    bool m_looksAgain;

    /// <summary>True until the list has shown the answer to a request.</summary>
    public bool IsPending { get; set; }

    public void SetVisibleRange(int offset, int count)
    {
        if ((offset, count) == (m_offset, m_count)) return;
        (m_offset, m_count) = (offset, count);
        RetrieveMails(ignoreWaitTime: false);
    }

    /// <summary>Must be called when the list has changed to another mailbox.</summary>
    public void StartOver()
    {
        m_nextMessageRetrievalTime = 0;
        if (m_count <= 0) return;
        m_offset = 0;
        RetrieveMails(ignoreWaitTime: true);
    }

    /// <summary>Returns true if a request was sent. While the player scrolls, at most four requests are sent per second.</summary>
    public bool RetrieveMails(bool ignoreWaitTime)
    {
        if (m_count <= 0 || list.MailType == UiMailType.Invalid || list.Provider.GetCount() <= 0) return false;
        if (!ignoreWaitTime && Time.Now < m_nextMessageRetrievalTime)
        {
            // Checks again after the interval, so that the last position of a fast scroll is loaded, too.
            if (!m_looksAgain) list.DelayedCall(MINIMUM_RETRIEVAL_WAIT_TIME, LookAgain);
            m_looksAgain = true;
            return false;
        }
        m_looksAgain = false;               // a list that was switched off meanwhile has dropped the delayed call
        m_nextMessageRetrievalTime = Time.Now + MINIMUM_RETRIEVAL_WAIT_TIME;
        if (!list.Provider.CheckNeededUpdateRange(m_offset, m_count, out int start, out _)) return false;
        IsPending = true;
        list.Requests.List(list.MailType, start, (int)(m_count * RETRIEVAL_BUFFER_FACTOR), OnFailed);
        return true;
    }

    /// <summary>Retries, because a row without its message would stay a placeholder until the next scroll.</summary>
    void OnFailed(AnswerFailure failure)
    {
        IsPending = false;
        if (!list.IsActiveAndEnabled || failure.Kind == AnswerFailureKind.LoggedOut) return;
        list.NotifyDirty();
        list.DelayedCall(SECONDS_BEFORE_REPETITION, () => RetrieveMails(ignoreWaitTime: true));
    }

    void LookAgain()
    {
        m_looksAgain = false;
        RetrieveMails(ignoreWaitTime: false);
    }
}
