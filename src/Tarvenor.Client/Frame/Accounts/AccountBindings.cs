namespace Tarvenor.Frame.Accounts;

/// Name and linked sign-ins of the account.
public sealed class AccountBindings : IComponentMapping;
