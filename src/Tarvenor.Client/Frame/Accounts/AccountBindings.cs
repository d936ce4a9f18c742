namespace Tarvenor.Frame.Accounts;

// STAND-IN(options): the account service: changing the name and linking sign-ins.
/// Name and linked sign-ins of the account.
public sealed class AccountBindings : IComponentMapping;
