namespace Tarvenor.Engine;

/// Shows a part of something larger, which can be dragged, thrown and wheeled along.
public class ScrollView : Component
{
    internal RectTransform ViewRect => (RectTransform)Transform;
    public void Show(RectTransform rect) { }
}
