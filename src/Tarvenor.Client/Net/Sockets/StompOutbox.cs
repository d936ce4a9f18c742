using System.Collections;
using System.Globalization;
using Tarvenor.Frame;
using static Tarvenor.Net.Sockets.StompConstants;

namespace Tarvenor.Net.Sockets;

/// <summary>Sends frames in order. Each requests a receipt, which resolves the frame's promise.</summary>
sealed class StompOutbox(IRoutineRunner runner, IWebsocket socket)
{
    readonly Dictionary<string, StompMessagePromises> m_receiptToPromises = [];
    readonly Queue<(IStompMessage Frame, StompMessagePromises Promises)> m_messageQueue = [];
    /// <summary>Is not reset by a reconnect.</summary>
    int m_receiptIdGenerator;
    bool m_isSending;

    public IStompMessagePromises Send(IStompMessage frame)
    {
        var promises = new StompMessagePromises();
        string receipt = (m_receiptIdGenerator++).ToString(CultureInfo.InvariantCulture);
        frame.SetHeader(HEADER_RECEIPT, receipt);
        m_receiptToPromises[receipt] = promises;
        m_messageQueue.Enqueue((frame, promises));
        if (!m_isSending) runner.StartCoroutine(SendQueue());
        return promises;
    }

    /// <param name="answer">A RECEIPT or ERROR frame.</param>
    /// <returns>False if the answer does not belong to a frame that was sent.</returns>
    public bool Settle(IStompMessage answer)
    {
        if (!m_receiptToPromises.Remove(answer[HEADER_RECEIPT_ID] ?? "", out var promises)) return false;
        if (answer.Command == COMMAND_RECEIPT) promises.RaiseSuccess(answer);
        else promises.RaiseError(answer);
        return true;
    }

    /// <summary>Drops everything when the connection is lost, because no answers will arrive.</summary>
    public void Clear()
    {
        m_receiptToPromises.Clear();
        m_messageQueue.Clear();
    }

    /// <summary>Frames are queued and sent in the next frame of the game loop.</summary>
    IEnumerator SendQueue()
    {
        m_isSending = true;
        yield return null;
        m_isSending = false;
        while (m_messageQueue.TryDequeue(out var next)) socket.SendMessage(next.Frame.ToString(), next.Promises.RaiseSent);
    }
}
