/*
 * Plays a small popup controller on a test rig and compares the order of what happens with a log.
 * Note writes a line when its state is entered or left, and the clip's event adds a "ring" line.
 * Each test activates the object, sets triggers or plays states, steps the rig by fixed times, and
 * then checks what Logged finds since its last call.
 */
namespace Tarvenor.Engine.Tests.Animation;

public sealed class AnimatorTests : RigTest
{
    static readonly int s_fadeIn = Animator.Hash("FadeIn"), s_normal = Animator.Hash("Normal");

    /// <summary>The states of a typical popup: hidden, shown with an animation of half a second, and hidden immediately.</summary>
    static AnimatorController Dialog() => new AnimatorController("dialog")
        .Add("Hidden", behaviours: () => new Note("hidden"))
        .Add("Showing", new AnimationClip("show", 0.5f)
            .Track<Transform>("box", Curve.Linear(0, 0, 0.5f, 1), static (t, value) => t.LocalScale = new(value))
            .At<Marked>(0.5f, static m => Log.Add("ring:" + m.Name)))
        .Add("Normal", behaviours: () => new Note("normal"))
        .Go("Hidden", "Showing", When.Trigger("FadeIn"))
        .GoAtEnd("Showing", "Normal")
        .GoFromAny("Hidden", When.Trigger("FadeOut"));

    readonly SceneObject _dialog = Inactive("d");
    readonly Transform _box;
    readonly Animator _animator;

    /// <summary>
    /// The object is still inactive here, so no state is entered until a test activates it. The
    /// clip's track moves the child named "box", and its event needs the Marked on the animator's
    /// own object.
    /// </summary>
    public AnimatorTests()
    {
        _box = new SceneObject("box", _dialog).Transform;
        _dialog.Add<Marked>();
        _animator = _dialog.Add<Animator>(a => a.Controller = Dialog());
    }

    [Fact]
    public void Trigger_plays_the_clip_and_its_end_leads_on()
    {
        _dialog.SetActive(true);
        Logged("+hidden");
        _animator.SetTrigger(s_fadeIn);
        Rig.Step(1, 0.25f);
        // A quarter of a second is half of the clip, and the curve runs linearly from 0 to 1.
        Assert.Equal(0.5f, _box.LocalScale.X, 3);
        Rig.Step(2, 0.25f);
        Assert.Equal(1, _box.LocalScale.X, 3);
        // Showing has no behaviour and leaves no line of its own. The event at 0.5 s lies at the
        // very end of the clip and must still ring before Normal is entered.
        Logged("-hidden ring:d +normal");
        Assert.Equal(s_normal, _animator.CurrentState);
        Rig.Step(3, 0.25f);
        Logged("");
    }

    [Fact]
    public void Callbacks_can_be_given_before_the_object_is_active()
    {
        var notes = new List<Note>();
        _animator.Behaviours(notes);
        // Hidden and Normal have one behaviour each, and Hidden's comes first. The new text must
        // appear on entering, so the list has to hold the instances that the animator will use.
        Assert.Equal(2, notes.Count);
        notes[0].Text = "mine";
        _dialog.SetActive(true);
        Logged("+mine");
    }

    [Fact]
    public void Going_inactive_leads_back_to_the_default_state_and_keeps_parameters()
    {
        _dialog.SetActive(true);
        _animator.Play(s_normal);
        _dialog.SetActive(false);
        // Set while the object is inactive. The trigger has to survive activation, which enters
        // Hidden, and then start Showing in the next step.
        _animator.SetTrigger(s_fadeIn);
        Log.Clear();
        _dialog.SetActive(true);
        Logged("+hidden");
        Rig.Step();
        Logged("-hidden");
    }

    [Fact]
    public void Reset_trigger_starts_nothing_and_unknown_names_do_no_harm()
    {
        _dialog.SetActive(true);
        Log.Clear();
        _animator.SetTrigger(s_fadeIn);
        _animator.ResetTrigger(s_fadeIn);
        _animator.SetTrigger(Animator.Hash("nothing"));
        _animator.Play(Animator.Hash("nowhere"));
        Rig.Step();
        Logged("");
    }

    [Fact]
    public void Playing_allocates_nothing()
    {
        _dialog.SetActive(true);
        _animator.SetTrigger(s_fadeIn);
        // These steps take the transition into Showing out of the measurement. The 20 measured
        // steps add 0.2 s, within the half-second clip.
        Rig.Step(5, 0.01f);
        Assert.Equal(0, Testing.TestRig.AllocatedBytes(() => Rig.Step(20, 0.01f)));
    }

    [Fact]
    public void Clip_player_keeps_speed_and_place_per_clip()
    {
        var player = new SceneObject("p").Add<ClipPlayer>(p => p.Clips =
            [new AnimationClip("spin", 2, loop: true).Track<Transform>("", Curve.Linear(0, 0, 2, 2), static (t, v) => t.LocalPosition = new(v, 0, 0))]);
        player.Tracks[0].Speed = 2;
        // Half of the two-second clip is 1 s. At double speed, 0.25 s leads to 1.5, and another
        // 0.5 s to 2.5, which wraps round to 0.5.
        player.Tracks[0].NormalizedTime = 0.5f;
        Rig.Step(1, 0.25f);
        Assert.Equal(1.5f, player.Transform.LocalPosition.X, 3);
        Rig.Step(1, 0.5f);
        Assert.Equal(0.5f, player.Transform.LocalPosition.X, 3);
    }

    sealed class Note(string text) : StateBehaviour
    {
        public string Text = text;
        public override void OnEnter(Animator animator, float stateSeconds) => Log.Add("+" + Text);
        public override void OnExit(Animator animator) => Log.Add("-" + Text);
    }
}
