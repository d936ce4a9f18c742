namespace Tarvenor.Engine;

/// An animator controller has no file: its entry lists states that play baked poses of the same bundle, and the triggers that lead to them.
public sealed record AnimatorSettings
{
    /// The path from the animator's object to the `SkinnedRenderer`.
    public string Skin { get; init; } = "";
    /// The first one is the default.
    public List<AnimatorStateSettings> States { get; init; } = [];

    internal AnimatorController Make(string name, AssetBundle bundle)
    {
        var controller = new AnimatorController(name);
        foreach (var state in States)
        {
            var poses = bundle.Load<PoseClip>(state.Poses) ?? throw new InvalidDataException($"{name} needs {state.Poses}, which {bundle.Name} does not hold");
            controller.Add(state.Name, poses.ToAnimation(state.Name, Skin, loop: state.Next == null), state.Speed);
        }
        foreach (var state in States)
        {
            controller.GoFromAny(state.Name, When.Trigger(state.Name));
            if (state.Next != null) controller.GoAtEnd(state.Name, state.Next);
        }
        return controller;
    }
}

/// A state, and the trigger of the same name that enters it from any other.
/// <param name="Poses">The path of its clip.</param>
/// <param name="Next">The state that follows the end of the clip; without one the clip loops.</param>
public sealed record AnimatorStateSettings(string Name, string Poses, float Speed = 1, string? Next = null)
{
    public AnimatorStateSettings() : this("", "") { }
}
