namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>Base class for the scene of a dialog that covers the whole screen. The 3D scene behind it is not rendered while it is open.</summary>
abstract class FullScreenScene : DialogScene;
