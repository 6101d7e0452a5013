namespace Tormalyn;

/// The map of the world. It shows one stage after the other, as far as the way is free, and begins with the one that comes next.
public sealed class PanelWorldMap : Panel
{
    public int shown;
    public Picture spriteMap, spriteArea, spriteDone;
    public Label labelName, labelArea;
    public ButtonOvi buttonBefore, buttonNext, buttonPlay, buttonBack;

    List<MapNodeDef> stages = [];

    protected override void OnCreate()
    {
        base.OnCreate();
        spriteMap = Find("spriteMap")!.Get<Picture>()!;
        buttonBack = Find("buttonBack")!.Get<ButtonOvi>()!;
        var board = Find("containerStage")!;
        spriteArea = board.Find("spriteArea")!.Get<Picture>()!;
        spriteDone = board.Find("spriteDone")!.Get<Picture>()!;
        labelName = board.Find("labelName")!.Get<Label>()!;
        labelArea = board.Find("labelArea")!.Get<Label>()!;
        buttonBefore = Key("buttonBefore", () => Show(shown - 1));
        buttonNext = Key("buttonNext", () => Show(shown + 1));
        buttonPlay = Key("buttonPlay", Play);

        ButtonOvi Key(string name, Action click)
        {
            var key = board.Find(name)!.Get<ButtonOvi>()!;
            key.ClickCallback = click;
            return key;
        }
    }

    public override void Init(Context? ctx = null)
    {
        base.Init();
        Object.SetActive(true);
        UpdateContents();
        Show(stages.Count - 1);
    }

    public override void Hide() => Object.SetActive(false);

    /// Each victory opens the next stage.
    public void UpdateContents()
    {
        stages = [];
        foreach (var node in Game.Data.mapNodeData.mapData)
        {
            if (node is not { enabled: true, nodeType: E.NodeType.Battle }) continue;
            stages.Add(node);
            if (node.GetStatus() == 0) break;
        }
        Show(Math.Min(shown, stages.Count - 1));
    }

    void Show(int stage)
    {
        shown = stage;
        var node = stages[stage];
        labelName.Text = $"Stage {node.name}";
        labelArea.Text = node.areaName ?? "";
        spriteMap.SpriteName = "worldMap_" + Plain.Text(node.areaSprite);
        spriteArea.SpriteName = "areaSprite_" + Plain.Text(node.areaSprite);
        spriteDone.Object.SetActive(node.GetStatus() > 0);
        buttonBefore.Object.SetActive(stage > 0);
        buttonNext.Object.SetActive(stage < stages.Count - 1);
    }

    void Play()
    {
        var node = stages[shown];
        if (!Game.playerActive) Game.StartGame(Game.Data.gameModes.gameModeData[node.subTypeID], node);
    }

    protected override void OnFrame()
    {
        if (Game.CanBackOutPanel(Object)) buttonBack.OnClick();
    }
}
