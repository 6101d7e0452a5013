/*
 * Taps each checkbox in the options popup in turn and compares the options before and after.
 */
using Tests.Bot;
using Tormalyn;

namespace Tests.Restless;

public class CheckboxTests : GameTestBase
{
    [Fact]
    public void Each_checkbox_changes_only_its_own_option()
    {
        RunSeconds(1);
        int checkboxCount = OpenOptions().Length;
        // Without this check, a popup with no checkboxes would skip the loop and pass.
        Assert.NotEqual(0, checkboxCount);
        for (int i = 0; i < checkboxCount; i++)
        {
            bool[] expected = ReadOptions();
            expected[i] = !expected[i];
            // Fetches the checkboxes again, because ReadOptions has reopened the popup since the
            // count was taken.
            Finger.Tap(OpenOptions()[i].Object);
            RunSeconds(1);
            Assert.Equal(expected, ReadOptions());
        }
    }

    static bool[] ReadOptions() => [.. OpenOptions().Select(checkbox => checkbox.spriteChecked.Object.IsActive)];

    /// <summary>Opens the popup again, so that it shows the saved options. Returns its checkboxes.</summary>
    static ButtonCheckbox[] OpenOptions()
    {
        TestHelper.ClosePopups();
        Tormalyn.Content.Tryout.Show("popupMoreOptions");
        RunSeconds(1);
        return [.. ScreenState.FindOpenPopup()!.All<ButtonCheckbox>()];
    }
}
