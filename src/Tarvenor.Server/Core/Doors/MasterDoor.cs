using System.Text;
using System.Text.Json;
using Microsoft.AspNetCore.Http;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;

namespace Tarvenor.Server.Core.Doors;

/// The server that knows the accounts and tells where each one plays. Speaks JSON.
sealed class MasterDoor(WorldLoop loop, AccountBook accounts, AnswerWriter writer, string gameUrl, HelpDoor help)
{
    static readonly Encoding s_utf16 = new UnicodeEncoding(bigEndian: false, byteOrderMark: false);

    public async Task DirectPlay(HttpContext http)
    {
        string device = http.Request.Query["deviceId"].ToString();
        if (device.Length == 0) await Refuse(http);
        else await Write(http, await loop.Run(_ =>
        {
            var (account, isNew) = accounts.OfDevice(device);
            return Welcome(account, isNew);
        }));
    }

    /// Linked sign-ins prove nothing by themselves: they hold only on the device that made the link.
    public async Task Play(HttpContext http)
    {
        var request = await Read<MasterPlayRequest>(http);
        var answer = request?.name == null ? null : await loop.Run(_ =>
            accounts.Check(request.name, request.password ?? "") is { } account ? Welcome(account, isNew: false) : null);
        if (answer == null) await Refuse(http);
        else await Write(http, answer);
    }

    public Task SupportLink(HttpContext http) => Write(http, new MasterSupportLinkResponse("", help.HelpUrl));

    MasterDirectPlayResponse Welcome(AccountRow account, bool isNew) =>
        new("tarvenor", "eu", 1, account.Player, account.UserName, accounts.NewToken(account), guest: true, isNew, gameUrl, acceptedAdjust: false);

    Task Refuse(HttpContext http)
    {
        http.Response.StatusCode = StatusCodes.Status403Forbidden;
        return Write(http, new MasterError(0, "CredentialsInvalid"));
    }

    /// Clients read one byte as one letter: everything beyond ASCII is escaped, which is what the serializer does anyway.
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
