/*
 * Ties the account interface to its one shared implementation for injection.
 */
namespace Tarvenor.Frame.Accounts;

/// <summary>Binds the account service.</summary>
public sealed class AccountBindings : IComponentMapping
{
    public void MapServices(Binder binder) => binder.Single<IAccountService, AccountService>();
}
