/*
 * Shows plain sliders on the left and amount and stepper controls on the right. The local Add
 * journals a slider's changes and returns it, so that the caller can restrict or close it
 * afterwards.
 */
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Gallery.Controls;

[SceneBuilder("Gallery.Sliders")]
sealed class SliderPage() : ControlPage("Sliders")
{
    protected override void Fill(SceneObject left, SceneObject right, Journal journal)
    {
        left.Section("Any value");
        Add(left, "Free", 0.4f);
        left.Section("Whole numbers, 0 to 5");
        var steps = Add(left, "Steps", 0);
        steps.WholeNumbers = true;
        // The listener is already attached, but the starting value 0 lies within the new range and
        // needs no correction.
        steps.SetRange(0, 5);
        left.Section("Closed");
        Add(left, "Closed", 0.7f).Interactable = false;

        right.Section("How many");
        right.Amount(640, 1200, affordable: 960);
        right.Amount(3, 3);
        right.Stepper(12, 100);

        Slider Add(SceneObject column, string name, float value)
        {
            var slider = column.Slider(value).Control;
            // Prints at most two decimals and no trailing zeros: 0.456 becomes 0.46, and 3 stays
            // 3.
            slider.Changed += v => journal.Tell($"{name}: {v:0.##}");
            return slider;
        }
    }
}
