using Tarvenor.Frame.Application;

namespace Tarvenor.Ui.Screens.Mails;

/// Leads from an opened message to the next and the previous one, whose headers may have to be requested first.
sealed class MessagePager(UiReportDialog dialog)
{
    const int REQUEST_BUFFER = 5, NONE = -1;

    /// The index of the message that will be shown once its header is loaded.
    int m_waitingForMessageIndex = NONE;

    /// Returns false if this is the last message.
    public bool ShowNext()
    {
        if (Show(dialog.Provider.GetNextId(dialog.Id))) return true;
        int index = dialog.Provider.GetIndex(dialog.Id);
        if (index < 0 || index >= dialog.Provider.GetCount() - 1) return false;
        Request(index + 1, index + 1);
        return true;
    }

    /// Returns false if this is the first message.
    public bool ShowPrevious()
    {
        int index = dialog.Provider.GetIndex(dialog.Id);
        if (index <= 0) return false;
        if (!Show(dialog.Provider.GetPrevId(dialog.Id))) Request(Math.Max(0, index - REQUEST_BUFFER), index - 1);
        return true;
    }

    /// Shows the awaited message if it has arrived. Returns false if none is awaited.
    public bool ShowAwaited()
    {
        if (m_waitingForMessageIndex == NONE) return false;
        dialog.LoadingIndicatorSignal.Dispatch(false, IndicatorHandleType.WaitingForResponse);
        if (dialog.Provider.GetId(m_waitingForMessageIndex) is not (not NONE and var id)) return true;
        m_waitingForMessageIndex = NONE;
        Show(id);
        return true;
    }

    public void ForgetAwaited()
    {
        if (m_waitingForMessageIndex == NONE) return;
        m_waitingForMessageIndex = NONE;
        dialog.LoadingIndicatorSignal.Dispatch(false, IndicatorHandleType.WaitingForResponse);
    }

    void Request(int startIndex, int indexToDisplay)
    {
        if (m_waitingForMessageIndex != NONE) return;
        m_waitingForMessageIndex = indexToDisplay;
        dialog.LoadingIndicatorSignal.Dispatch(true, IndicatorHandleType.WaitingForResponse);
        dialog.Requests.List(dialog.MailType, startIndex, REQUEST_BUFFER, _ => ForgetAwaited());
    }

    bool Show(long id)
    {
        if (id == NONE) return false;
        dialog.SetMessageId(id, dialog.Provider.GetType(id));
        return true;
    }
}
