using System.Globalization;
using Microsoft.AspNetCore.Http;
using Tarvenor.Server.Core.Clocks;
using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Core.Doors;

/// <summary>Writes responses in the form that clients expect.</summary>
sealed class AnswerWriter(IServerClock clock)
{
    /// <summary>An unknown field with the value 0. Decoders skip it, and the body is not empty.</summary>
    static readonly byte[] s_filling = [0xC0, 0x3E, 0x00];

    /// <summary>Clients discard responses without content, except for these types.</summary>
    static readonly HashSet<Type> s_mayBeEmpty =
    [
        typeof(Resp.AllianceResourceList), typeof(Resp.AllianceGifts), typeof(Resp.AllianceShopHistoryList),
        typeof(Resp.HelpRequestListOwn), typeof(Shr.InviteRequests),
        typeof(Resp.CohortiaTestGroups), typeof(Shr.AllianceList), typeof(Resp.CrmContentList), typeof(Resp.PaymentProductList),
    ];

    public async Task Write(HttpResponse response, Answer answer)
    {
        byte[] body = [];
        if (answer.Message is { } message)
        {
            body = message.ToBytes();
            if (body.Length == 0 && !s_mayBeEmpty.Contains(message.GetType())) body = s_filling;
            response.Headers["X-PROTOBUF-MESSAGE"] = message.WireName;
            response.ContentType = "application/x-protobuf";
        }
        Date(response);
        response.ContentLength = body.Length;
        await response.Body.WriteAsync(body);
    }

    /// <summary>Sets the Date header to the server's game time, which may differ from the computer's clock.</summary>
    public void Date(HttpResponse response) =>
        response.Headers.Date = DateTimeOffset.FromUnixTimeSeconds(clock.Now).ToString("R", CultureInfo.InvariantCulture);
}
