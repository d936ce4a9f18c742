using Tarvenor.Net;

namespace Tarvenor.Ui.Widgets.Values;

/// Lets many who want to know the same ask only once at a time. Whatever becomes of the question, the next one may be asked then.
public sealed class Request(AnswerWatch answers)
{
    bool m_waitingForReponse;

    /// Is dropped while another one is on its way.
    /// <param name="method">Of the service, which `request` calls.</param>
    public void PerformRequest(IService service, string method, Action request, Action<object?>? answered = null)
    {
        if (m_waitingForReponse) return;
        m_waitingForReponse = true;
        answers.Run<object>(service.ServiceName, method, request, response =>
        {
            Reset();
            answered?.Invoke(response);
        }, _ => Reset());
    }

    void Reset() => m_waitingForReponse = false;
}
