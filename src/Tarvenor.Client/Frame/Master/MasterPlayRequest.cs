namespace Tarvenor.Frame.Master;

/// <summary>Asks where an account plays. The members are those of the JSON.</summary>
public class MasterPlayRequest
{
    public string name = "";
    public string password = "";
    public bool passwordEncoded;
    public string network = "";
}
