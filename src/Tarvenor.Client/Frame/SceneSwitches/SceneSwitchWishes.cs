namespace Tarvenor.Frame.SceneSwitches;

/// <summary>The scene that was asked for while another one was on its way.</summary>
public sealed class SceneSwitchWishes
{
    public string Next { get; set; } = "";
}
