namespace Tarvenor.Frame.Accounts;

/// Name and linked sign-ins of the account.
public sealed class AccountBindings : IComponentMapping
{
    public void MapServices(Binder binder) => binder.Single<IAccountService, AccountService>();
}
