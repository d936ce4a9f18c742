/*
 * Checks what Life.Clone copies, redirects or leaves out. Family holds the interesting cases:
 * references to a child, to an outside component, to itself and to a plain object that forms a
 * cycle, plus an event and two fields without the Authored attribute. The second test uses Probe
 * to see when the copy receives its callbacks.
 */
namespace Tarvenor.Engine.Tests.Objects;

public sealed class CloneTests : RigTest
{
    [Fact]
    public void References_inside_turn_to_the_copy_and_others_stay()
    {
        var o = Inactive("o");
        var child = new SceneObject("c", o);
        var outside = new SceneObject("x").Add<Marked>();
        var family = o.Add<Family>(f =>
        {
            var row = new Row { Text = "a", Of = child };
            // The row points to itself, so a copier that did not remember what it has already
            // copied would not come to an end.
            row.Next = row;
            f.Child = child;
            f.Outside = outside;
            f.Fellows = [f];
            f.Rows = [row];
        });
        // This field lacks the Authored attribute, so the copy must start with false again.
        family.Constructed = true;
        // The target is passed as an argument and the lambda captures nothing, which lets the
        // copied event call the copy: its Count becomes 1 while the source stays at 0.
        family.Called.Bind(family, f => f.Count++);

        var copy = Life.Clone(family);

        Assert.Same(copy.Transform, copy.Child!.Transform.Parent);
        Assert.Same(outside, copy.Outside);
        Assert.Same(copy, copy.Fellows![0]);
        Assert.NotSame(family.Rows![0], copy.Rows![0]);
        Assert.Same(copy.Child, copy.Rows[0].Of);
        Assert.Same(copy.Rows[0], copy.Rows[0].Next);
        Assert.False(copy.Constructed);
        copy.Called.Invoke();
        Assert.Equal((0, 1), (family.Count, copy.Count));
    }

    [Fact]
    public void Values_are_copied_as_they_are_now_and_it_wakes_inside_the_call()
    {
        var source = new SceneObject("s");
        // Probe logs this name, so "wake:t" shows that the copy took the current name and not the
        // "s" given at creation.
        source.Add<Family>().Name = "t";
        source.Transform.LocalPosition = new(1, 2, 3);
        source.Add<Probe>();
        Log.Clear();
        var copy = Life.Clone(source, new SceneObject("p").Transform);
        // Logged directly after the call, without a step: the copy has woken and been enabled, but
        // has not had its first frame.
        Logged("wake:t on:t");
        Assert.Equal(new Vector3(1, 2, 3), copy.Transform.LocalPosition);
    }

    sealed class Row
    {
        public string Text = "";
        public SceneObject? Of;
        public Row? Next;
    }

    sealed class Family : Component
    {
        [Authored] public SceneObject? Child;
        [Authored] public Component? Outside;
        [Authored] public List<Row>? Rows;
        [Authored] public Family[]? Fellows;
        [Authored] public AuthoredEvent Called = new();
        public bool Constructed;
        public int Count;
    }
}
