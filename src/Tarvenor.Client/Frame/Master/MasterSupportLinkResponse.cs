/*
 * Carries the answer's support link and `sid`, both empty until filled.
 */
namespace Tarvenor.Frame.Master;

public sealed class MasterSupportLinkResponse
{
    public string sid = "";
    public string link = "";
}
