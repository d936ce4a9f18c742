/*
 * Orders two transforms by walking up their parent chains until they are siblings, roots or the
 * same object. Siblings compare by index, roots of different scenes by the place of their scene in
 * Scenes.All.
 */
namespace Tarvenor.Engine;

/// <summary>Compares the positions of two objects in the hierarchy of all scenes.</summary>
static class Hierarchy
{
    public static int Compare(Transform a, Transform b)
    {
        int depthA = Depth(a), depthB = Depth(b);
        int byDepth = depthA.CompareTo(depthB);
        for (; depthA > depthB; depthA--) a = a.Parent!;
        for (; depthB > depthA; depthB--) b = b.Parent!;
        if (a == b) return byDepth;         // one contains the other, and parents come first
        while (a.Parent != b.Parent) (a, b) = (a.Parent!, b.Parent!);
        if (a.Parent == null && a.SceneObject.Home != b.SceneObject.Home) return SceneOf(a).CompareTo(SceneOf(b));
        return a.SiblingIndex.CompareTo(b.SiblingIndex);
    }

    static int Depth(Transform t)
    {
        int depth = 0;
        for (var parent = t.Parent; parent != null; parent = parent.Parent) depth++;
        return depth;
    }

    static int SceneOf(Transform root)
    {
        int place = 0;
        foreach (var scene in Scenes.All)
        {
            if (scene == root.SceneObject.Home) break;
            place++;
        }
        return place;
    }
}
