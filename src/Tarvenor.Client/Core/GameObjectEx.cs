namespace Tarvenor.Core;

/// What the game does with scene objects beyond the engine's own means. Missing means null or destroyed.
public static class GameObjectEx
{
    /// From the last to the first. None may be missing.
    public static void Activate(this IReadOnlyList<SceneObject> things, bool active)
    {
        for (int i = things.Count - 1; i >= 0; i--) things[i].SetActive(active);
    }

    /// From the first to the last, passing over missing ones.
    public static void SetActiveAll(this SceneObject?[] things, bool active)
    {
        foreach (var thing in things) thing.SetSafeActive(active);
    }

    /// Does nothing if it is missing.
    public static void SetSafeActive(this SceneObject? thing, bool active) => thing.OrNone()?.SetActive(active);
    public static void SetSafeActive(this Component? component, bool active) => component.OrNone()?.SceneObject.SetActive(active);

    /// Ends the whole object. `Life.Destroy` would end the component alone.
    public static void Destroy(this Component component) => Life.Destroy(component.SceneObject);

    public static SceneObject? GetParent(this SceneObject? thing) => thing.OrNone()?.Transform.Parent?.SceneObject;
    public static SceneObject GetRoot(this SceneObject thing) => thing.Transform.Root.SceneObject;

    /// The nearest one first.
    public static List<SceneObject> GetAllParents(this SceneObject? thing)
    {
        var parents = new List<SceneObject>();
        for (var parent = thing.GetParent(); parent != null; parent = parent.GetParent()) parents.Add(parent);
        return parents;
    }

    /// Appends the object itself, then the tree of each child.
    public static void GetAllChildren(this SceneObject? thing, List<SceneObject> result)
    {
        if (thing.OrNone() is not { Transform: var transform }) return;
        result.Add(transform.SceneObject);
        for (int i = 0; i < transform.ChildCount; i++) transform.Child(i).SceneObject.GetAllChildren(result);
    }

    /// The first one of each object that has any.
    public static HashSet<T> GetComponentsInGameObjects<T>(this IEnumerable<SceneObject> things) where T : class =>
        [.. things.Select(thing => thing.Get<T>()).OfType<T>()];

    /// Passes over heirs of `T`.
    public static T? GetExplicitComponent<T>(this SceneObject thing) where T : Component
    {
        var all = new List<T>();
        thing.GetAll(all);
        return all.Find(component => component.GetType() == typeof(T));
    }

    /// The first one of all scenes.
    public static T? FindObjectOfTypeIncludeInactive<T>() where T : class
    {
        var roots = new List<SceneObject>();
        Life.AllRoots(roots);
        return roots.Select(root => root.GetInChildren<T>(inactive: true)).FirstOrDefault(found => found != null);
    }

    /// A copy of the template takes the place of the placeholder, which ends.
    public static T InstantiateAtPlaceholderPosition<T>(this T template, Transform placeholder) where T : Component
    {
        var made = Life.Clone(template, placeholder.Parent);
        var place = made.Transform;
        // before the position: new anchors would move it again
        if (placeholder is RectTransform from && place is RectTransform to)
        {
            to.AnchorMax = from.AnchorMax;
            to.AnchorMin = from.AnchorMin;
            to.Pivot = from.Pivot;
        }
        place.LocalRotation = placeholder.LocalRotation;
        place.LocalPosition = placeholder.LocalPosition;
        place.LocalScale = placeholder.LocalScale;
        placeholder.Destroy();
        return made;
    }
}
