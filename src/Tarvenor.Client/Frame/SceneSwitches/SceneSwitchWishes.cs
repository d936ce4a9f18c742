namespace Tarvenor.Frame.SceneSwitches;

/// The scene that was asked for while another one was on its way.
public sealed class SceneSwitchWishes
{
    public string Next { get; set; } = "";
}
