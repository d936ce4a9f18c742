namespace Tarvenor.Frame.Accounts;

/// Binds the account service.
public sealed class AccountBindings : IComponentMapping
{
    public void MapServices(Binder binder) => binder.Single<IAccountService, AccountService>();
}
