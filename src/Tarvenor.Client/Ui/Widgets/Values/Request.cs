using Tarvenor.Net;

namespace Tarvenor.Ui.Widgets.Values;

/// <summary>Allows one request at a time for views that need the same data. The next one may be sent after an answer, a failure or a time-out.</summary>
public sealed class Request(AnswerWatch answers)
{
    bool m_waitingForReponse;

    /// <summary>Does nothing while another request is pending.</summary>
    /// <param name="method">The service method that `request` calls.</param>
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
