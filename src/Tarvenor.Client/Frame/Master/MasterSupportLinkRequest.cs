/*
 * Carries the credentials for a support link request; `passwordEncoded` describes the `password`
 * text.
 */
namespace Tarvenor.Frame.Master;

public sealed class MasterSupportLinkRequest
{
    public string username = "";
    public string password = "";
    public bool passwordEncoded;
}
