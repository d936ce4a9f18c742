/*
 * Shows the menu of further options, which needs no prepared state.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Screens.Menus;

namespace Tarvenor.Gallery.Screens;

[Preview("Dialog.MoreOptions")]
sealed class MoreOptionsSample : WindowSample<MoreOptionsScene>;
