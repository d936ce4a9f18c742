/*
 * Tells the sign-in service which provider a request or query concerns.
 */
namespace Tarvenor.Services.SignOns;

public enum SingleSignOnProvider
{
    None = 0,
    GameCenter = 1,
    GooglePlayGames = 2,
    Google = 3,
}
