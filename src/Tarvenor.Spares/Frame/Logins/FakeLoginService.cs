using Tarvenor.Frame.Services;

namespace Tarvenor.Frame.Logins;

/// <summary>Offline double of the login service: lets everybody in, without a session.</summary>
public sealed class FakeLoginService : FakeService, ILoginService
{
    static readonly Type[] s_associatedResponses = [typeof(Resp.Login)];

    [Inject] public ResponseLoginCredentialsVerifiedSignal CredentialsVerifiedSignal { get; set; }

    public override string ServiceName => "login";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise<Resp.Login> Login(string userName, string password)
    {
        CredentialsVerifiedSignal.Dispatch(new("", ""));
        return Answer(new Resp.Login());
    }

    /// <summary>There are no accounts offline: the promise stays pending.</summary>
    public Promise<Resp.Login> Register(string mail, string password) => new();
}
