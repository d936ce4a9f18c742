namespace Tarvenor.Services.SignOns;

/// <summary>Options of a sign-in.</summary>
/// <param name="Force">Shows the sign-in page even if a previous sign-in is remembered.</param>
/// <param name="RequestSignature">Requests a token with which a server can verify the sign-in.</param>
public readonly record struct SingleSignOnConfig(SingleSignOnProvider Provider, bool Force, bool RequestSignature, bool RequestEmail);
