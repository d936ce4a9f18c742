using Tarvenor.Frame.Application;

namespace Tarvenor.Ui.Screens.Mails;

/// <summary>Leads from an opened message to the next and the previous one, whose headers may have to be requested first.</summary>
sealed class MessagePager(UiReportDialog dialog)
{
    const int REQUEST_BUFFER = 5, NONE = -1;

    /// <summary>The message whose neighbour will be shown once its header is loaded. Positions may change until then.</summary>
    long m_from = NONE;
    bool m_isNext;
    Action? m_then;

    /// <summary>Returns false if this is the last message.</summary>
    /// <param name="then">Runs once the next message is shown.</param>
    public bool ShowNext(Action? then = null)
    {
        if (Show(dialog.Provider.GetNextId(dialog.Id), then)) return true;
        int index = dialog.Provider.GetIndex(dialog.Id);
        if (index < 0 || index >= dialog.Provider.GetCount() - 1) return false;
        Request(index + 1, isNext: true, then);
        return true;
    }

    /// <summary>Returns false if this is the first message.</summary>
    /// <param name="then">Runs once the previous message is shown.</param>
    public bool ShowPrevious(Action? then = null)
    {
        int index = dialog.Provider.GetIndex(dialog.Id);
        if (index <= 0) return false;
        if (!Show(dialog.Provider.GetPrevId(dialog.Id), then)) Request(Math.Max(0, index - REQUEST_BUFFER), isNext: false, then);
        return true;
    }

    /// <summary>Shows the awaited message if it has arrived. Returns false if none is awaited.</summary>
    public bool ShowAwaited()
    {
        if (m_from == NONE) return false;
        dialog.LoadingIndicatorSignal.Dispatch(false, IndicatorHandleType.WaitingForResponse);
        long id = m_isNext ? dialog.Provider.GetNextId(m_from) : dialog.Provider.GetPrevId(m_from);
        if (id == NONE) return true;
        m_from = NONE;
        Show(id, m_then);
        return true;
    }

    public void ForgetAwaited()
    {
        if (m_from == NONE) return;
        m_from = NONE;
        dialog.LoadingIndicatorSignal.Dispatch(false, IndicatorHandleType.WaitingForResponse);
    }

    void Request(int startIndex, bool isNext, Action? then)
    {
        if (m_from != NONE) return;
        (m_from, m_isNext, m_then) = (dialog.Id, isNext, then);
        dialog.LoadingIndicatorSignal.Dispatch(true, IndicatorHandleType.WaitingForResponse);
        dialog.Requests.List(dialog.MailType, startIndex, REQUEST_BUFFER, _ => ForgetAwaited());
    }

    bool Show(long id, Action? then)
    {
        if (id == NONE) return false;
        dialog.SetMessageId(id, dialog.Provider.GetType(id));
        then?.Invoke();
        return true;
    }
}
