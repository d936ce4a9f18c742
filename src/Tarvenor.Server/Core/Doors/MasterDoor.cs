using System.Text;
using System.Text.Json;
using Microsoft.AspNetCore.Http;
using Tarvenor.Server.Core.Storage;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;

namespace Tarvenor.Server.Core.Doors;

/// <summary>The master server, which manages accounts and tells clients which game server to use. It uses JSON.</summary>
sealed class MasterDoor(
    WorldLoop loop, AccountBook accounts, LinkBook links, AnswerWriter writer, string gameUrl, string? listen, Action<Exception> log)
{
    const string NO_NETWORK = "NONE";

    static readonly Encoding s_utf16 = new UnicodeEncoding(bigEndian: false, byteOrderMark: false);

    public Task DirectPlay(HttpContext http) => Admit(http, async device => device.Length == 0 ? null : await loop.Run(_ =>
    {
        var (account, isNew) = accounts.OfDevice(device);
        return Welcome(http, account, isNew);
    }));

    public Task Play(HttpContext http) => Admit(http, async device =>
    {
        if (await Read<MasterPlayRequest>(http) is not { name: { } name } request) return null;
        return await loop.Run(_ => Find(request, name, device) is { } account ? Welcome(http, account, isNew: false) : null);
    });

    public Task SupportLink(HttpContext http) => Write(http, new MasterSupportLinkResponse("", HelpDoor.HelpUrl(http.Request.Host)));

    /// <param name="admit">Called with the device id. Returns null to refuse.</param>
    async Task Admit(HttpContext http, Func<string, Task<MasterDirectPlayResponse?>> admit)
    {
        MasterDirectPlayResponse? welcome = null;
        string error = "CredentialsInvalid";
        try
        {
            welcome = await admit(http.Request.Query["deviceId"].ToString());
        }
        catch (Exception e) when (!DoorGuard.IsBrokenTransfer(e))
        {
            log(e);
            error = e is StorageException storage ? storage.IsDiskFull ? "DiskFull" : "NotSaved" : "Unknown";
        }
        if (welcome != null) await Write(http, welcome);
        else await Refuse(http, error);
    }

    /// <summary>A linked sign-in is sent as the provider's name, without a password.</summary>
    AccountRow? Find(MasterPlayRequest request, string name, string device) => request.network is { } network and not (NO_NETWORK or "")
        ? links.Find(network, name, device)
        : accounts.Check(name, request.password ?? "") ?? accounts.CheckRestored(name, device);

    /// <summary>Players on another machine continue with the host name that they have used. `DoorGuard` has checked it.</summary>
    string GameUrl(HttpContext http) => http.Request.Host.Host == listen ? $"http://{http.Request.Host}" : gameUrl;

    MasterDirectPlayResponse Welcome(HttpContext http, AccountRow account, bool isNew) => new(
        "tarvenor", "eu", 1, account.Player, account.UserName, accounts.NewToken(account), guest: true, isNew, GameUrl(http), acceptedAdjust: false,
        accounts.RestoredFrom(account));

    Task Refuse(HttpContext http, string error)
    {
        http.Response.StatusCode = StatusCodes.Status403Forbidden;
        return Write(http, new MasterError(0, error));
    }

    /// <summary>Clients read one byte as one character, so everything beyond ASCII must be escaped. The serializer does that by default.</summary>
    async Task Write<T>(HttpContext http, T answer)
    {
        byte[] body = JsonSerializer.SerializeToUtf8Bytes(answer);
        writer.Date(http.Response);
        http.Response.ContentType = "application/json";
        http.Response.ContentLength = body.Length;
        await http.Response.Body.WriteAsync(body);
    }

    static async Task<T?> Read<T>(HttpContext http) where T : class
    {
        using var body = new MemoryStream();
        await http.Request.Body.CopyToAsync(body);
        byte[] bytes = body.ToArray();
        bool wide = bytes.Length > 1 && bytes[1] == 0;
        try
        {
            return JsonSerializer.Deserialize<T>((wide ? s_utf16 : Encoding.UTF8).GetString(bytes));
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
