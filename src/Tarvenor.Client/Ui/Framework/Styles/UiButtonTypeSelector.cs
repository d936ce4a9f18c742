using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Framework.Styles;

/// Gives the button beside it another kind while the game runs. One that is greyed out can still be pressed.
public sealed class UiButtonTypeSelector : Component
{
    public void SetType(ButtonKind type) => Get<ButtonPart>()!.Kind = type;
    public bool GreyedOut { get => Get<ButtonPart>()!.Closed; set => Get<ButtonPart>()!.Closed = value; }
}
