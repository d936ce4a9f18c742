using Tarvenor.Engine.Testing;
using Tarvenor.Frame;
using Tarvenor.Services.SignOns;
using static Tarvenor.Services.SignOns.SingleSignOnErrorCode;

namespace Tarvenor.Client.Tests.Services;

public sealed class SingleSignOnTests : IDisposable
{
    readonly TestRig _rig = new();

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void Without_an_account_an_attempt_is_cancelled_and_may_be_repeated_from_its_own_callback()
    {
        SingleSignOnManager.Initialize(new SingleSignOnService());
        var manager = SingleSignOnManager.Instance!;
        var heard = new List<string>();
        manager.ConnectAndSignIn(_ => Assert.Fail("nobody signed in"), error =>
        {
            heard.Add($"{error}");
            ClientSettings.Current = ClientSettings.Current with { SignOnAccount = "nefer@example.test" };
            manager.ConnectAndSignIn(user => heard.Add(user.Name), _ => Assert.Fail("the account is there"));
        });
        Assert.Equal([$"{Cancelled}", "nefer"], heard);
        manager.SignOutAndDisconnect(() => heard.Add("out"));
        Assert.Equal(("out", false), (heard[^1], manager.IsAuthenticated));
    }
}
