/*
 * Tries the scene helpers on real objects inside a test rig: switching and destroying, walking the
 * tree, finding components, replacing a placeholder, converting screen points and writing colours.
 * Each test builds its own small tree. Where something is destroyed, a step of the rig follows
 * before the result is checked.
 */
using Tarvenor.Core;
using Tarvenor.Engine.Testing;

namespace Tarvenor.Client.Tests.Core;

public sealed class SceneObjectHelperTests : IDisposable
{
    /// <summary>
    /// The window is five times as wide and high as the camera picture of 200 by 100 used below.
    /// </summary>
    readonly TestRig m_rig = new(1000, 500);

    public void Dispose() => m_rig.Dispose();

    [Fact]
    public void What_is_destroyed_counts_as_missing()
    {
        SceneObject kept = new("kept"), gone = new("gone", kept);
        var mark = gone.Add<Mark>();
        // Destroying through the component takes its whole object along, which is why Activate
        // throws for it below.
        mark.Destroy();
        m_rig.Step();
        // Skips destroyed and null entries and still reaches the last one. Activate is the strict
        // counterpart and throws for a destroyed entry.
        new[] { gone, null, kept }.SetActiveAll(false);
        mark.SetSafeActive(true);
        Assert.False(kept.ActiveSelf);
        Assert.Empty(gone.GetAllParents());
        Assert.Throws<ObjectDestroyedException>(() => new[] { gone }.Activate(true));
    }

    [Fact]
    public void Trees_are_walked_up_and_down()
    {
        SceneObject root = new("root"), first = new("first", root), second = new("second", root), leaf = new("leaf", first);
        List<SceneObject> all = [];
        root.GetAllChildren(all);
        // The list begins with the object itself and goes down each branch before the next one, so
        // leaf comes before second.
        Assert.Equal([root, first, leaf, second], all);
        // The nearest parent comes first, and the object itself is left out.
        Assert.Equal([first, root], leaf.GetAllParents());
        Assert.Same(root, leaf.GetRoot());

        // Leaf gets the derived mark before the plain one, so a search that accepts derived types
        // finds heir and an exact one finds plain.
        Mark heir = leaf.Add<OtherMark>(), plain = leaf.Add<Mark>(), later = second.Add<OtherMark>();
        // Makes leaf inactive through its parent; the searches below still have to find its marks.
        first.SetActive(false);
        Assert.Same(plain, leaf.GetExplicitComponent<Mark>());
        Assert.Null(second.GetExplicitComponent<Mark>());
        // One component for each object: heir stands for leaf, and plain is not listed beside it.
        Assert.Equal([heir, later], all.GetComponentsInGameObjects<Mark>());
        Assert.Same(heir, GameObjectEx.FindObjectOfTypeIncludeInactive<Mark>());
    }

    [Fact]
    public void A_copy_stands_where_its_placeholder_stood()
    {
        var frame = new SceneObject("frame", rect: true);
        frame.Rect!.SetSize(new(400, 200));
        var placeholder = new SceneObject("placeholder", frame, rect: true).Rect!;
        placeholder.Hang(Vector2.One, Vector2.One, Vector2.One, new(-10, -20), new(50));
        // Read in advance, because the placeholder is gone by the time of the comparison.
        var stood = placeholder.Position;
        var made = new SceneObject("template", rect: true).Add<Mark>().InstantiateAtPlaceholderPosition(placeholder);
        m_rig.Step();
        Assert.Equal((stood, Vector2.One), (made.Transform.Position, made.SceneObject.Rect!.Pivot));
        Assert.Same(frame, made.SceneObject.GetParent());
        Assert.False(placeholder.Exists());
    }

    [Fact]
    public void Pixels_of_the_window_hold_for_a_camera_with_a_smaller_picture()
    {
        var camera = new SceneObject("camera").Add<Camera>(c => c.Target = new RenderTexture(200, 100));
        camera.Transform.LocalAngles = new(20, 30, 0);
        Vector3 point = new(6, -3, 9), pixel = camera.WorldToScreenResolutionInvariant(point);
        Assert.Equal(camera.ToScreen(point).X * 5, pixel.X, 0.01);
        // The second argument supplies the depth. Moving it along the camera's right axis leaves
        // the depth unchanged, so the pixel must still lead back to the point.
        Assert.Equal(0, Vector3.Distance(point, camera.ScreenpointToWorldPoint(new(pixel.X, pixel.Y), point + camera.Transform.Right)), 0.01);
    }

    [Fact]
    public void Colours_are_cut_to_bytes_and_those_that_came_from_bytes_keep_them()
    {
        // Parts are limited to 0 to 1 and then cut: 0.5 * 255 = 127.5 becomes 7F. Alpha is not
        // written.
        Assert.Equal("#FF7F00", new Color(2, 0.5f, -1, 0.2f).ToRGBHex());
        // Cutting a value that lands just below i would give i - 1, so every byte is sent there
        // and back.
        Assert.All(Enumerable.Range(0, 256), i => Assert.Equal($"#{i:X2}0000", Color.Hex($"#{i:X2}0000").ToRGBHex()));
    }

    /// <summary>
    /// Together with its subclass it tells an exact type match from an inherited one.
    /// </summary>
    class Mark : Component;
    sealed class OtherMark : Mark;
}
