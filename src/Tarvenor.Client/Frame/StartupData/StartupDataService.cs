/*
 * Asks the "load" service for the game definitions and the player's state, and passes each answer
 * on as a signal or a promise, the big ones as both. Static picks the packed or the plain form by
 * API version, and both forms end in HandleStatic. Current pauses the incoming notifications, and
 * HandleResponse lets them go on once a state has arrived that is not marked as outdated. The two
 * flags link Current, Renew, HandleFailure and HandleResponse, so a change to one of these has to
 * be checked against the others.
 */
using System.IO.Compression;
using Tarvenor.Frame.Services;
using Tarvenor.Net;
using Tarvenor.Net.Push;
using Tarvenor.Services.Logging;

namespace Tarvenor.Frame.StartupData;

/// <summary>Fetches the game definitions and the player's state.</summary>
public sealed class StartupDataService : TvService, IStartupDataService
{
    /// <summary>Unpacked definitions are never larger; a small answer could else fill all memory.</summary>
    const int LARGEST_STATIC_DATA = 64 << 20;

    static readonly Version s_compressedSince = new(0, 1, 23);
    static readonly Type[] s_associatedResponses =
    [
        typeof(Resp.StaticStartupData), typeof(Resp.StaticStartupDataWithHash), typeof(Resp.CompressedStaticStartupDataWithHash),
        typeof(Resp.DynamicStartupData), typeof(Resp.CurrentStartupHash),
    ];

    /// <summary>Whether the player's state is on its way, and whether it will be out of date when it arrives.</summary>
    bool m_isLoading, m_isOutdated;

    /// <summary>
    /// These are the method names given to SendRequest, including both that StaticMethodFor can
    /// choose, so a renamed method must be renamed here too.
    /// </summary>
    public StartupDataService() => AllowedConcurrentMethods = ["hash", "static", "static/compressed", "current"];

    [Inject] public ResponseStaticStartupDataReceivedSignal StaticReceived { get; set; }
    [Inject] public ResponseDynamicStartupDataReceivedSignal DynamicReceived { get; set; }
    [Inject] public PauseIncomingNotificationsSignal PauseIncomingNotificationsSignal { get; set; }
    [Inject] public GatewayRequestFailedSignal RequestFailedSignal { get; set; }

    public override string ServiceName => "load";
    public override bool IsVital => true;
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise<Resp.CurrentStartupHash> Hash() => SendRequest<Resp.CurrentStartupHash>("hash");

    public Promise<Resp.StaticStartupDataWithHash> Static() => SendRequest<Resp.StaticStartupDataWithHash>(StaticMethodFor(LoginModel.ApiVersion));

    /// <summary>
    /// Versions compare number by number, not as text: 0.1.9 and 0.1.22 get the plain form, 0.1.23
    /// and later the packed one.
    /// </summary>
    internal static string StaticMethodFor(Version api) => api >= s_compressedSince ? "static/compressed" : "static";

    public Promise<Resp.DynamicStartupData> Current()
    {
        m_isLoading = true;
        PauseIncomingNotificationsSignal.Dispatch(true);
        return SendRequest<Resp.DynamicStartupData>("current");
    }

    /// <summary>
    /// If a load is running, its answer is marked as outdated: it is still handed out when it
    /// arrives, but then HandleResponse asks again instead of resuming the notifications.
    /// </summary>
    public void Renew()
    {
        m_isOutdated = m_isLoading;
        Current();
    }

    /// <summary>Whoever asks again after a failure gets a new state.</summary>
    public override bool HandleFailure(string url, string error, int errorCode, byte[]? message, Dictionary<string, string>? arguments)
    {
        // If the flags stayed set, the next Renew would take the failed load for a running one and
        // cause one request too many.
        if (url.Contains("/current")) m_isLoading = m_isOutdated = false;
        return false;
    }

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        switch (response)
        {
            case Resp.DynamicStartupData data:
                m_isLoading = false;
                DynamicReceived.Dispatch(data);
                ResolvePromise(data);
                // m_isLoading is already false here, so this Renew sets m_isOutdated back to false
                // and the repetition ends.
                if (m_isOutdated) Renew();
                else PauseIncomingNotificationsSignal.Dispatch(false);
                break;
            case Resp.StaticStartupDataWithHash data:
                HandleStatic(data);
                break;
            case Resp.CompressedStaticStartupDataWithHash packed:
                // Data that cannot be unpacked is reported as a failed request for this url; no
                // definitions are dispatched.
                if (TryUnpack(packed) is { } unpacked) HandleStatic(unpacked);
                else RequestFailedSignal.Dispatch(GatewayRequestFailedData.Useless(url));
                break;
            case Resp.CurrentStartupHash hash:
                ResolvePromise(hash);
                break;
        }
    }

    void HandleStatic(Resp.StaticStartupDataWithHash data)
    {
        // The signal goes first, so what its listeners do at once is done before the promise is
        // resolved.
        StaticReceived.Dispatch(data);
        ResolvePromise(data);
    }

    /// <summary>
    /// Null stands for broken gzip data, too large a result or a message that cannot be parsed.
    /// Other exceptions pass through.
    /// </summary>
    Resp.StaticStartupDataWithHash? TryUnpack(Resp.CompressedStaticStartupDataWithHash packed)
    {
        try
        {
            return Unpack(packed);
        }
        catch (Exception e) when (e is InvalidDataException or Proto.WireException)
        {
            Logger.Error(this, $"The game definitions cannot be unpacked: {e.Message}", Logger.FilterGroup.Bootstrap);
            return null;
        }
    }

    static Resp.StaticStartupDataWithHash Unpack(Resp.CompressedStaticStartupDataWithHash packed)
    {
        using var gzip = new GZipStream(new MemoryStream(packed.data ?? []), CompressionMode.Decompress);
        using var plain = new MemoryStream();
        byte[] buffer = new byte[1 << 16];
        for (int read; (read = gzip.Read(buffer)) > 0;)
        {
            plain.Write(buffer, 0, read);
            // Checked after each piece of at most 65,536 bytes, so the excess stays below one
            // buffer. Exactly 67,108,864 bytes are still accepted.
            if (plain.Length > LARGEST_STATIC_DATA) throw new InvalidDataException("the game definitions are too large");
        }
        // GetBuffer returns the whole inner array, which can be longer than what was written, so
        // it is cut to Length. The size limit keeps the cast to int in range.
        return new() { hash = packed.hash, data = Proto.WireMessage.Read<Resp.StaticStartupData>(plain.GetBuffer().AsSpan(0, (int)plain.Length)) };
    }
}
