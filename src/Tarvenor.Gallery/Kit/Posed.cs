namespace Tarvenor.Gallery.Kit;

/// <summary>Keeps a control in a fixed state.</summary>
sealed class Posed : Component
{
    [Authored] public ControlState State;

    protected override void OnFirstFrame()
    {
        var looks = new List<IControlLook>();
        SceneObject.GetAll(looks);
        foreach (var look in looks) look.Show(State, instant: true);
    }
}
