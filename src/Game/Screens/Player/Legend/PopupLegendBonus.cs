/*
 * Lists the bonus of each legend level and marks which ones the hero has. Initialize collects the
 * widgets of one entry per bonus and has to run before SetContent, which fills them from the
 * current legend level. ButtonLegendBonus opens the popup through PopupManager.
 */
namespace Tormalyn;

/// <summary>The list of bonuses for all legend levels. Bonuses beyond the next level are hidden.</summary>
public sealed class PopupLegendBonus : OviPopup
{
    public readonly record struct ItemEntry(Label lblNumber, Label lblDesc, Picture sprItem);

    public List<ItemEntry> itemEntries = [];

    public void Initialize()
    {
        var grid = GetChild("parentItems/panelGrid");
        for (int i = 0; i < LegendBonusData.BonusDefs.Length; i++)
        {
            var item = grid.GetChild("item" + i);
            // Entries are appended and never cleared, so Initialize is meant to run once per
            // popup.
            itemEntries.Add(new(
                item.Get<Label>("spriteItem/labelItem"),
                item.Get<Label>("labelDesc"),
                item.Get<Picture>("spriteItem")));
        }
    }

    public void SetContent()
    {
        int legendLevel = Game.CurPlayer.LegendInfo.legendLevel;
        for (int i = 0; i < itemEntries.Count; i++)
        {
            var (number, desc, picture) = itemEntries[i];
            string bonus = LegendBonusData.BonusDefs[i].desc;
            number.Text = Invariant.Format(i + 1);
            // Entry i belongs to legend level i + 1. At level 2, entries 0 and 1 are earned, entry
            // 2 is next, and the rest are hidden.
            if (i < legendLevel)
            {
                desc.Text = bonus;
                picture.Color = Color.White;
            }
            else if (i == legendLevel)
            {
                desc.Text = "[00FF00]Next:[-] " + bonus;
            }
            else
            {
                desc.Text = "???";
                TYUtils.DimSprite(picture);
            }
        }
    }
}

public sealed class ButtonLegendBonus : ButtonOvi
{
    protected override void OnCreate()
    {
        base.OnCreate();
        BulgeCallback = PopupManager.ShowLegendBonusPopup;
    }
}
