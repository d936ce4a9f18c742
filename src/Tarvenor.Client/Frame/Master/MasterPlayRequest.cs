namespace Tarvenor.Frame.Master;

/// Asks where an account plays. The members are those of the JSON.
public class MasterPlayRequest
{
    public string name = "";
    public string password = "";
    public bool passwordEncoded;
    public string network = "";
}
