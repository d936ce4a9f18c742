/*
 * Plays two parts: as sample data it is created with the other samples and binds the doubles, and
 * as a service it is the double that gets bound. It has no state to fill in.
 */
using Tarvenor.Frame.Accounts;
using Tarvenor.Frame.Services;
using Tarvenor.Model.RemoteNotifications;

namespace Tarvenor.Gallery.Samples;

/// <summary>An offline double for changes of the account. It accepts all of them.</summary>
sealed class SampleAccounts : FakeService, IAccountService, ISampleData
{
    public override string ServiceName => AccountService.SERVICE_NAME;
    public override IReadOnlyList<Type>? AssociatedResponses => null;

    public void BindDoubles(Binder binder)
    {
        binder.Substitute<IAccountService, SampleAccounts>();
        binder.Substitute<IRemoteNotificationsService, MockRemoteNotificationsService>();
    }

    public void Fill(Binder binder, long now) { }

    /// <summary>
    /// The name is dropped, so the player model keeps the old one after a successful answer.
    /// </summary>
    public Promise ChangeNickName(string name) => AnswerEmpty();
    public Promise SocialConnect(int accountId, string socialAccountId, Shr.SocialNetwork socialNetwork, bool forceChangeConnection) => AnswerEmpty();
    public Promise SocialDisconnect(int accountId, string socialAccountId, Shr.SocialNetwork socialNetwork) => AnswerEmpty();
}
