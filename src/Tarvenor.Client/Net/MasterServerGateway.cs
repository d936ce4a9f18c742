using System.Text;
using Tarvenor.Frame.Master;
using Tarvenor.Net.Channels;

namespace Tarvenor.Net;

/// <summary>The gateway to the master server, which assigns the player to a game server. Bodies are JSON.</summary>
public sealed class MasterServerGateway(IGameDataFactory gameDataFactory) : ServerGateway(gameDataFactory)
{
    static readonly byte[] s_emptyJson = "{ }"u8.ToArray();

    public override void SendRequest(
        string serviceName, string methodName, bool showLoadingIndicatorOnDelay, string? authUser = null, string? authPassword = null) =>
        SendRequest(serviceName, methodName, s_emptyJson, showLoadingIndicatorOnDelay, authUser, authPassword);

    protected override string GetRequestContentType() => HttpContentTypes.APPLICATION_JSON;

    /// <summary>Bodies are ASCII: the server escapes all other characters.</summary>
    protected override ResponseObjectData[]? GetResponseObjects(byte[] data, Headers headers, string url) =>
        [new(GameDataFactory.Deserialize(GetResponseType(url), Encoding.Latin1.GetString(data)) ?? throw new InvalidDataException("Nothing in it"))];

    /// <summary>The login waits for this response, so one that cannot be decoded is reported as a failed request.</summary>
    protected override void HandleResponseObjects(CommunicationResponseEventArgs response, ResponseObjectData[]? objects, Exception? error)
    {
        if (error == null) base.HandleResponseObjects(response, objects, error);
        else HandleRequestFailure(this, new() { Url = response.Url, Error = error.Message, ErrorCode = response.StatusCode });
    }

    protected override GatewayRequestFailedData Describe(CommunicationFailureEventArgs args)
    {
        var failed = base.Describe(args);
        if (args.Response.Length == 0) return failed with { Error = MasterErrors.NameOf(args.Error, isAnswered: args.ErrorCode > 0) };
        try
        {
            if (GameDataFactory.Deserialize("error", args.Response) is not MasterError refusal) return failed;
            return failed with { Error = MasterErrors.NameOf(refusal), Arguments = MasterErrors.FactsOfBan(refusal) ?? args.Arguments };
        }
        catch (Exception)       // whatever the factory throws, the text is not valid JSON
        {
            return failed with { Error = MasterErrors.NameOfPage(args.Response) };
        }
    }

    /// <summary>"play" also matches "direct-play". The gateway's own URL is ignored, because the host's name could contain these words.</summary>
    string GetResponseType(string url)
    {
        string method = url.StartsWith(GatewayUrl, StringComparison.Ordinal) ? url[GatewayUrl.Length..] : url;
        return method.Contains("play") ? "directplay" : method.Contains("support/link") ? "supportlinkresponse" : "error";
    }
}
