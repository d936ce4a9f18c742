namespace Tarvenor.Services.SignOns;

/// How to sign in.
/// <param name="Force">Asks the player even if a sign-in is remembered.</param>
/// <param name="RequestSignature">Also asks for a token by which a server can check the sign-in.</param>
public readonly record struct SingleSignOnConfig(SingleSignOnProvider Provider, bool Force, bool RequestSignature, bool RequestEmail);
